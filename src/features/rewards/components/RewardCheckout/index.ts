export { RewardCheckout } from './RewardCheckout';
