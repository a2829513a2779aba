export { RewardPoint } from './RewardPoint';
