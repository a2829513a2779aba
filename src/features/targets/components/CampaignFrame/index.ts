export { CampaignFrame } from './CampaignFrame';
export { coloursOf } from './colours';
export type { CampaignCardProps } from './types';
