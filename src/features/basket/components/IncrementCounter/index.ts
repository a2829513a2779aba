export { IncrementCounter } from './IncrementCounter';
