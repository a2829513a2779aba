export { ProductDescriptionCard } from './ProductDescriptionCard';
