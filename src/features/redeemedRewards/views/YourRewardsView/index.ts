export { YourRewardsView } from './YourRewardsView';
