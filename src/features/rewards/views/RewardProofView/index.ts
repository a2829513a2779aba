export { RewardProofView } from './RewardProofView';
