import type { TargetStatus, TargetTier } from '@/config/codes/targetTypes';
import type { SalesTarget, TargetDesign } from '@/features/targets/types';
import type { Id } from '@/pricing/products/types';
import type { BoldMessageTag } from '@/utils/boldMessages';

export interface TargetImageList {
  foregroundImage?: string;
  foregroundOptedInImage?: string;
  backgroundImage?: string;
  backgroundOptedInImage?: string;
}

type Copied =
  | 'title'
  | 'activeStartDate'
  | 'activeEndDate'
  | 'requireOptIn'
  | 'category'
  | 'content'
  | 'tierAchieved'
  | 'prerequisiteTargets'
  | 'prerequisiteParent'
  | 'terms'
  | 'pointDisplay'
  | 'orderTypes'
  | 'isPlatformOnly';

/** A sales target as the screens read it. */
export interface TargetModel extends Pick<SalesTarget, Copied> {
  id: Id;
  pointsToAward: number;
  pointsAwarded: number;
  dollarTarget: number;
  dollarSpend: number;
  targetType?: string;
  /** Whether it was in its display window when the model was made. */
  isTargetDate: boolean;
  /** Also true of a target that needs no joining. */
  optedIn: boolean;
  tierTable: TargetTier[];
  products?: Id[];
  isPrerequisiteTarget: boolean;
  isMonthlyPrerequisiteTarget: boolean;
  imageList: TargetImageList;
  colorStyle: TargetDesign & { optedIn: boolean };
}

/** Some tiers in a row, which a card shows as one. */
export interface TargetLevel {
  type: (typeof TargetStatus)[keyof typeof TargetStatus];
  text: string;
  textTags: BoldMessageTag[];
  steps: TargetTier[];
  maxDollarTarget: number;
  totalPointCanBeEarned: number;
  minDollarTarget: number;
  /** From 1. */
  level: number;
}
