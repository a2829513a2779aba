export { ProductCardContentWrapper } from './ProductCardContentWrapper';
