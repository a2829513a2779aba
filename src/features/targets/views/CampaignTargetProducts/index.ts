export { CampaignTargetProducts } from './CampaignTargetProducts';
