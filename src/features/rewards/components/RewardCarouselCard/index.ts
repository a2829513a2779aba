export { RewardCarouselCard } from './RewardCarouselCard';
