export { RewardProductsCatalogueCard } from './RewardProductsCatalogueCard';
