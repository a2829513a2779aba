export { ProductPromotionCarouselCard } from './ProductPromotionCarouselCard';
export { PromotionCardContent } from './PromotionCardContent';
export { PromotionCarouselCard, PromotionCarouselCardItem } from './PromotionCarouselCard';
