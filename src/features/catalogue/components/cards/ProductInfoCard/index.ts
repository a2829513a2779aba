export { ProductInfoCard } from './ProductInfoCard';
export { ReturnProductInfoCard } from './ReturnProductInfoCard';
