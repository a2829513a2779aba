export { PlaceRewardOrderView } from './PlaceRewardOrderView';
