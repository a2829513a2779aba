export { RewardCard } from './RewardCard';
