export { CreditBlockErrorCard } from './CreditBlockErrorCard';
export { drawnIn } from './drawnIn';
