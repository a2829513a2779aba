import type { Id, OrderProduct, Texts } from '@/pricing/products/types';

export interface TargetTier {
  dollarTarget: number | string;
  pointsToAward: number | string;
}

export interface TargetImage {
  id: 'foreground-image' | 'background-image';
  image: string;
  /** Whether the picture is for stores that have joined. */
  optIn: boolean;
}

/** Colours of a campaign; the text "null" stands for none. */
export interface TargetDesign {
  backgroundColor?: string;
  textColor?: string;
  buttonBackgroundColor?: string;
  buttonTextColor?: string;
}

/** What a store has to reach before the target counts. */
export interface PrerequisiteTarget {
  dollarTarget?: number;
  dollarSpend?: number;
  category?: Texts;
  excerpt?: Texts;
  product?: Id[];
}

/** A sales target as the target service sends it. */
export interface SalesTarget {
  salesTargetId: Id;
  title?: Texts;
  type?: string;
  pointsToAward?: number;
  pointsAwarded?: number;
  dollarTarget?: number;
  dollarSpend?: number;
  activeStartDate?: string;
  activeEndDate?: string;
  displayStartDate?: string;
  displayEndDate?: string;
  /** The store has to join. */
  requireOptIn?: boolean;
  optedIn?: boolean;
  tierTable?: TargetTier[];
  tierAchieved?: number;
  category?: Texts;
  content?: unknown;
  /** Ids of the campaign's products. */
  product?: Id[];
  prerequisiteTargets?: PrerequisiteTarget;
  /** The target whose prerequisite this one is. */
  prerequisiteParent?: Id | null;
  images?: TargetImage[];
  design?: TargetDesign;
  /** HTML */
  terms?: Texts;
  pointDisplay?: 'cumulative' | 'individual';
  orderTypes?: string[];
  isPlatformOnly?: boolean;
}

/** What joining a campaign answers; empty when it failed. */
export interface JoinCampaignResult {
  salesTargetId?: Id;
  optedIn?: boolean;
}

export interface TargetState {
  /** Missing until the first load. */
  targets?: SalesTarget[];
  loading: boolean;
}

export interface CampaignProductsState {
  /** Products of the campaign that was chosen last. */
  campaignProductList: OrderProduct[];
  loading: boolean;
}
