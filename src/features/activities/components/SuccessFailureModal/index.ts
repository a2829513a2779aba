export { SuccessFailureModal, type SuccessFailureModalProps } from './SuccessFailureModal';
