export { BonusRewardsModal } from './BonusRewardsModal';
