export { OrderProductBtn } from './OrderProductBtn';
