export { CheckoutView } from './CheckoutView';
