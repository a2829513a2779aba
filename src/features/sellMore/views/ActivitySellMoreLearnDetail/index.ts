export { ActivitySellMoreLearnDetail } from './ActivitySellMoreLearnDetail';
