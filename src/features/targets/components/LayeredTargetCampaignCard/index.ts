export { LayeredTargetCampaignCard } from './LayeredTargetCampaignCard';
