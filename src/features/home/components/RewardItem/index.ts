export { RewardItem } from './RewardItem';
