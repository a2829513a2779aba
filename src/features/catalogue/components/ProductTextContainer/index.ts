export { ProductTextContainer } from './ProductTextContainer';
