export { StepProgressBar } from './StepProgressBar';
