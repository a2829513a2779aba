export { ProductPriceSummary } from './ProductPriceSummary';
