export { TargetView } from './TargetView';
