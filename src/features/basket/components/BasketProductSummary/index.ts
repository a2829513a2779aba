export { BasketProductSummary } from './BasketProductSummary';
