export { RewardBagCard } from './RewardBagCard';
