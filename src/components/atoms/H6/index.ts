export { H6 } from './H6';
