export { CheckoutProductCard } from './CheckoutProductCard';
