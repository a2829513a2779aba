import * as v from 'valibot';

import { anyList, idShape, listOf, recordOf } from '@/api/shapes';
import type { Id, Texts } from '@/pricing/products/types';

interface SentTier {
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
  tierTable?: SentTier[];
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
  /** One of `pointDisplayTypes`, not always in lower case. */
  pointDisplay?: string;
  orderTypes?: string[];
  isPlatformOnly?: boolean;
}

const targetShape = recordOf({
  images: v.nullish(listOf()),
  product: v.nullish(anyList),
  prerequisiteTargets: v.nullish(v.object({ product: v.nullish(anyList) })),
  orderTypes: v.nullish(v.array(v.string())),
  pointDisplay: v.nullish(v.string()),
});

export interface TargetsAnswer {
  data?: (SalesTarget | null)[] | null;
}

export const targetsShape = recordOf({ data: v.nullish(v.array(v.nullish(targetShape))) });

/** What joining a campaign answers; empty when it failed. */
export interface JoinCampaignResult {
  salesTargetId?: Id;
  optedIn?: boolean;
}

export const joinShape = v.nullish(recordOf({ salesTargetId: v.nullish(idShape) }));

export interface TargetState {
  /** Missing until the first load. */
  targets?: SalesTarget[];
  /** Tells the empty list of a failed load from that of a store without targets. */
  loadFailed: boolean;
  loading: boolean;
}

export interface CampaignProductsState {
  /** Those of the campaign that was chosen last. */
  productIds: readonly Id[];
}
