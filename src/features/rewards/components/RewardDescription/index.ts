export { RewardDescription } from './RewardDescription';
