export { TargetRedeemLearning } from './TargetRedeemLearning';
