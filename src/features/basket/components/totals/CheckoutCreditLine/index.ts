export { CheckoutCreditLine } from './CheckoutCreditLine';
