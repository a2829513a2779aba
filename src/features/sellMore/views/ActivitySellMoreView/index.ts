export { ActivitySellMoreView } from './ActivitySellMoreView';
