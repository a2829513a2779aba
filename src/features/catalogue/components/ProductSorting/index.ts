export { ProductSorting } from './ProductSorting';
