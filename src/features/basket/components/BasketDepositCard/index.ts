export { BasketDepositCard } from './BasketDepositCard';
