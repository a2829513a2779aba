export { CampaignLockMessage } from './CampaignLockMessage';
