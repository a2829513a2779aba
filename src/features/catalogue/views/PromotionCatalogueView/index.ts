export { PromotionCatalogueView } from './PromotionCatalogueView';
