export { OrderDetailProductCard } from './OrderDetailProductCard';
