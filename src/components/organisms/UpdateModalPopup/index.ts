export { UpdateModalPopup } from './UpdateModalPopup';
