export { ConfirmationModalView } from './ConfirmationModalView';
