export { TargetCampaignCard } from './TargetCampaignCard';
