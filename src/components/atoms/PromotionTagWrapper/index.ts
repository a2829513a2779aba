export { PromotionTagWrapper } from './PromotionTagWrapper';
