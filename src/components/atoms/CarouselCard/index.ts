export { CarouselCard } from './CarouselCard';
