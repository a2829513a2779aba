export { RewardBag } from './RewardBag';
