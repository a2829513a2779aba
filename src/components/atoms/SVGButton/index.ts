export { SVGButton } from './SVGButton';
