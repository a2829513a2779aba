export { EasyOrderBanner } from './EasyOrderBanner';
export { SuggestedOrderBanner } from './SuggestedOrderBanner';
