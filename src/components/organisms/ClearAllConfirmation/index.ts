export { ClearAllConfirmation } from './ClearAllConfirmation';
export { FailureModal } from './FailureModal';
export { StackedConfirmation } from './StackedConfirmation';
export { SuccessModal } from './SuccessModal';
