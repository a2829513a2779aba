export { ProductCarouselCard } from './ProductCarouselCard';
