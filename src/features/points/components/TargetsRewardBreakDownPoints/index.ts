export { TargetsRewardBreakDownPoints } from './TargetsRewardBreakDownPoints';
