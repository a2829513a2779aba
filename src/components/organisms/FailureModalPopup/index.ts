export { FailureModalPopup } from './FailureModalPopup';
