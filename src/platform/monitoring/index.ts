export { monitoring } from './monitoring';
