export { OrderProducts } from './OrderProducts';
