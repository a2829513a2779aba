export { StoreExecution } from './StoreExecution';
