export { BoldMessage } from './BoldMessage';
