export { StepIndicatorView } from './StepIndicatorView';
