export { BasketRewardsAvailableCard } from './BasketRewardsAvailableCard';
