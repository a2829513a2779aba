export { BasketRewardSection } from './BasketRewardSection';
