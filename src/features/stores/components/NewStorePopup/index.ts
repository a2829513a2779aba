export { NewStorePopup } from './NewStorePopup';
