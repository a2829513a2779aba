export { RewardHistoryCard } from './RewardHistoryCard';
