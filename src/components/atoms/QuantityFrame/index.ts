export { QuantityFrame } from './QuantityFrame';
