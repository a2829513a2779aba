export { CheckoutReturnCard } from './CheckoutReturnCard';
