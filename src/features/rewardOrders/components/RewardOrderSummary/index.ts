export { RewardOrderSummary } from './RewardOrderSummary';
