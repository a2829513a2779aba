export { CreditBlockErrorCard } from './CreditBlockErrorCard';
