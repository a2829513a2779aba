export { Awaited } from './Awaited';
