export { OrderProducts, type OrderProductsProps } from './OrderProducts';
