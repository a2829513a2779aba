export { ToastMessageModal } from './ToastMessageModal';
