export { ProductListBar } from './ProductListBar';
