export { RewardList } from './RewardList';
