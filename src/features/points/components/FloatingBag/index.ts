export { FloatingBag } from './FloatingBag';
