export { AlertFrame } from './AlertFrame';
