export { RewardOrderStatusFreeGoods } from './RewardOrderStatusFreeGoods';
