export { CarouselSection } from './CarouselSection';
