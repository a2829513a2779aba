export { ActivitySellMoreLearn } from './ActivitySellMoreLearn';
