export { BlurView } from './BlurView';
