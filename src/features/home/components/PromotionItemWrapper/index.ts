export { PromotionItemWrapper } from './PromotionItemWrapper';
