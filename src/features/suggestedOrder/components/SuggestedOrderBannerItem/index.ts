export { SuggestedOrderBannerItem } from './SuggestedOrderBannerItem';
