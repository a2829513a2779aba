export { ClearAllConfirmation } from './ClearAllConfirmation';
export { FailureModal } from './FailureModal';
