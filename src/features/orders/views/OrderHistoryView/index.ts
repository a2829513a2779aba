export { OrderHistoryView } from './OrderHistoryView';
