export { ProductFilter } from './ProductFilter';
