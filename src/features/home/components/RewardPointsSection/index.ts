export { RewardPointsSection } from './RewardPointsSection';
