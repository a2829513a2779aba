export { StoreExecutionGuideDetailsView } from './StoreExecutionGuideDetailsView';
