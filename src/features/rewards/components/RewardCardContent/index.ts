export { RewardCardContent } from './RewardCardContent';
