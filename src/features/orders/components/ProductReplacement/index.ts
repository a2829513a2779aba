export { ProductReplacement } from './ProductReplacement';
