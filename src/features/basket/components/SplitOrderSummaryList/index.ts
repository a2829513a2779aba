export { SplitOrderSummaryList } from './SplitOrderSummaryList';
