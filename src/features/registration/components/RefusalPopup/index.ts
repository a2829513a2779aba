export { RefusalPopup } from './RefusalPopup';
