export { StoreExecutionGuideView } from './StoreExecutionGuideView';
