export { CountAndClear } from './CountAndClear';
