export { PromoProductsCard } from './PromoProductsCard';
