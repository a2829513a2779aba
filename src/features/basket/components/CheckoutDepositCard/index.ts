export { CheckoutDepositCard } from './CheckoutDepositCard';
