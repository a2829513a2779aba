export { CustomerSupportPopup } from './CustomerSupportPopup';
