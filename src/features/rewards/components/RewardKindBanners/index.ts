export { RewardKindBanners } from './RewardKindBanners';
