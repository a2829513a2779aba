export { StepScroll } from './StepScroll';
