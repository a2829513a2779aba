export { RadialGradient } from './RadialGradient';
