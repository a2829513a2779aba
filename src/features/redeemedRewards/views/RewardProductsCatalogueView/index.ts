export { RewardProductsCatalogueView } from './RewardProductsCatalogueView';
