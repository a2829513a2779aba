export { ClearAllConfirmation } from './ClearAllConfirmation';
export { FailureModal } from './FailureModal';
export { SuccessModal } from './SuccessModal';
