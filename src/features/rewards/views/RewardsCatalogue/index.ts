export { RewardsCatalogue, RewardsCataloguePage } from './RewardsCatalogue';
