export { CampaignTCModal } from './CampaignTCModal';
