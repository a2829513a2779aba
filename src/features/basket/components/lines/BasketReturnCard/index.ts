export { BasketReturnCard } from './BasketReturnCard';
