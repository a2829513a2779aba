export { StoreExecutionDetailView } from './StoreExecutionDetailView';
