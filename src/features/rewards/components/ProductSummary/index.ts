export { ProductSummary } from './ProductSummary';
