export { RewardPointsLabel } from './RewardPointsLabel';
