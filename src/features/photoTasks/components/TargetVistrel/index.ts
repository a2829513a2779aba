export { TargetVistrel } from './TargetVistrel';
