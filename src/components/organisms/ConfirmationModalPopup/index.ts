export { ConfirmationModalPopup } from './ConfirmationModalPopup';
