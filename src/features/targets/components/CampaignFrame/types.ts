/*
 * Props common to campaign cards: the target and what to do when its buttons are pressed.
 */
import type { Id } from '@/pricing/products/types';
import type { TargetModel } from '@/pricing/targets/types';

export interface CampaignCardProps {
  target: TargetModel;
  onJoinCampaign: (id: Id) => void;
  onShowProducts: (target: TargetModel) => void;
  onShowTerms: (target: TargetModel) => void;
  /** The end of every id inside. */
  testID: string;
}
