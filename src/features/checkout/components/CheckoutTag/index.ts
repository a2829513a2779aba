export { CheckoutTag } from './CheckoutTag';
