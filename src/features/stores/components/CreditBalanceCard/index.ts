export { CreditBalanceCard } from './CreditBalanceCard';
