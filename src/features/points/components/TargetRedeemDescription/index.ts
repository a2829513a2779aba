export { TargetRedeemDescription } from './TargetRedeemDescription';
