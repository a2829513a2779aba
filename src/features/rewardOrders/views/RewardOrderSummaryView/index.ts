export { RewardOrderSummaryView } from './RewardOrderSummaryView';
