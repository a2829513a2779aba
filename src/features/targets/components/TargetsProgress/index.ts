export { TargetsProgress } from './TargetsProgress';
