export { ProductName } from './ProductName';
