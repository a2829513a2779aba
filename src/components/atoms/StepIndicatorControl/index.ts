export { StepIndicatorControl } from './StepIndicatorControl';
