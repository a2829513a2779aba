export { RewardBeneficiaryView } from './RewardBeneficiaryView';
