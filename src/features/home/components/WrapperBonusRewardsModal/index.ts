export { WrapperBonusRewardsModal } from './WrapperBonusRewardsModal';
