export { RewardPointCard } from './RewardPointCard';
