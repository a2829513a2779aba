export { ScaleProgressBar } from './ScaleProgressBar';
