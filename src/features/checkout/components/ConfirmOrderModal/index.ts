export { ConfirmOrderModal } from './ConfirmOrderModal';
