export { TargetOrderType } from './TargetOrderType';
