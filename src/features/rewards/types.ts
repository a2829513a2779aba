import * as v from 'valibot';

import { amountShape, anyRecord, idShape, listOf, recordOf } from '@/api/shapes';
import type { Id, Texts } from '@/pricing/products/types';

interface RewardContent {
  id: Id;
  productId?: Id;
  rewardId?: Id;
  title?: Texts;
  shortDescription?: Texts;
  longDescription?: Texts;
  thumbnailImage?: string;
  additionalImages?: string[];
  tags?: string[];
  /** Points of one unit. */
  points?: number;
  /** The money value of a cash reward. */
  value?: number;
  inStock?: boolean;
  rewardType?: string;
  mainCategory?: Texts | string;
  subCategory?: Texts | string;
  rewardCode?: string;
  showOnHomePage?: boolean;
  price?: number;
}

/** Texts by translation key, each in several languages. */
type RewardDetails = Record<string, Texts>;

/** A reward or loyalty offer as the rewards service sends it. */
export interface RewardCatalogueItem extends RewardContent {
  detail?: RewardDetails;
  /** Percent. */
  taxRate?: number | null;
  /** A loyalty offer that is redeemed with a code. */
  isCouponBasedLoyaltyReward?: boolean;
  /** The store's code, once it has one. */
  loyaltyCoupon?: string;
  loyaltyUrl?: string;
}

/** Prices are worked out with it, also when it comes as text. */
const amount = v.nullish(amountShape);

const rewardShape = recordOf({
  id: idShape,
  rewardType: v.nullish(v.string()),
  points: amount,
  value: amount,
  taxRate: amount,
});

/** The answer for the catalogue, the bonus rewards and the loyalty offers. */
export interface RewardsResponse {
  items?: RewardCatalogueItem[] | null;
  /** All kinds of the market, also under a filter. */
  rewardType?: string[] | null;
  rewardTypeCount?: number;
  PointsPerCurrencyUnit?: number | null;
  maxRedeemableCurrency?: number;
  maxRedeemableRewardPercent?: number | string | null;
}

export const rewardsShape = recordOf({
  // Taking a body without it for an empty catalogue would empty the bag.
  items: v.nullable(v.array(rewardShape)),
  rewardType: v.nullish(v.array(v.string())),
  PointsPerCurrencyUnit: amount,
  maxRedeemableCurrency: amount,
});

/** A reward as screens and the bag use it; its type is in lower case. */
export interface FormattedReward extends RewardContent {
  details?: RewardDetails;
  taxRate: number;
  /** The price in points, or in points and money. */
  pointsDisplay: string;
  /** What the missing points cost, where they may be paid in money. */
  topUpAmount?: number;
  topUpAmountWithoutTax?: number;
  topUpTax?: number;
  topUpPoints: number;
  topUpAmountDisplay: string;
}

export interface RewardCartLine {
  id: Id;
  item: FormattedReward | null;
  /** At least 1. */
  quantity: number;
}

/** One entry of the store's points account, as the back end sends it. */
export interface PointsBreakdownEntry {
  id: Id;
  created?: string;
  /** Negative for points spent or sent. */
  points?: number;
  type?: string;
  /** The kind of activity. */
  tags?: string;
  event_name?: string;
  display_content?: Record<string, { title?: string; description?: string }>;
  metadata?: {
    /** A translation key. */
    ActivitySlug?: string;
    operation_response?: { Description?: string };
    /** The two stores of a transfer. */
    FromStoreUser?: string;
    ToStoreUser?: string;
  };
}

export interface PointsBreakdownPage {
  data: PointsBreakdownEntry[];
  totalCount?: number;
  totalItems?: number;
}

export const pointsBreakdownShape = recordOf({ data: v.nullish(v.array(anyRecord)) });

/** The answer to an accepted transfer of points, with the new balances. */
export interface PointsTransfer {
  success: boolean;
  fromAccountPoints: number;
  toAccountPoints: number;
}

export const transferVerdicts = {
  done: recordOf({ success: v.literal(true) }),
  refused: recordOf({ success: v.literal(false) }),
};

/** Pays out cash rewards. */
export interface Vendor {
  vendorId: Id;
  name?: string;
}

export const vendorsShape = v.array(anyRecord);

export interface LocationEntry {
  /** What queries and a saved address name it by. */
  id: Id;
  label: string;
  value: Id;
}

/** The places that a delivery address can name. An answer holds the list that was asked for. */
export type Locations = Partial<Record<'city' | 'province' | 'district', LocationEntry[] | null>>;

const places = v.nullish(listOf({ id: idShape }));

export const locationsShape = recordOf({ city: places, province: places, district: places });

/** Bonus rewards with the counters that decide when they are announced; empty without bonus rewards. */
export interface BonusRewards {
  items?: RewardCatalogueItem[] | null;
  alertDisplayCount?: string | number;
  /** A bonus is due at every multiple of it. */
  orderCount?: string | number;
  /** How often a bonus is due. */
  orderLimit?: string | number;
  /** The store's orders. */
  zorOrderCount?: string | number;
}

export interface RewardsRequest {
  /** "All", or kinds joined by ",". */
  rewardType?: string;
  /** By points: "asc" or "desc". */
  order?: string;
  onlyInStock?: boolean;
  /** Asks whether a bonus is to be announced; travels with the bonus request alone. */
  showAlert?: boolean;
}

export interface RewardState {
  loading: boolean;
  /** The whole catalogue as sent, bonus rewards first; null before the first load. */
  rewards?: RewardCatalogueItem[] | null;
  /** What the filter of the catalogue's screen has found, as long as the user stays there. */
  filtered?: { request: RewardsRequest; rewards: RewardCatalogueItem[] };
  /** The catalogue, the conversion value and the limit are a good answer for the current store. No checkout without. */
  isCatalogueLoaded: boolean;
  transferPoints: PointsTransfer | null;
  wrongCode: boolean;
  codeSentMessage: string;
  codeVerifyMessage: string;
  /** Too many wrong codes were entered. */
  showLockedErrorModal: boolean;
  pointsBreakdown: PointsBreakdownEntry[];
  /** Where the next page of it begins. */
  pointsBreakdownOffset: number;
  pointsBreakdownCount: number;
  pointsBreakdownCountWeb: number;
  totalPointsBreakDown: number;
  rewardTypeCount?: number;
  pointsPerCurrencyUnit?: number | null;
  rewardTypes: string[];
  loyaltyRewards: RewardCatalogueItem[];
  bonusRewards: BonusRewards;
  /** The most money that the rewards of one checkout may be worth, while the percentage is above 0. */
  maxRedeemableCurrency?: number;
  maxRedeemableRewardPercent?: number | string | null;
}

export interface RewardCartState {
  /** In the order first added. */
  rewardsData: RewardCartLine[];
  /** Sum of the quantities. */
  rewardsCount: number;
  /** The catalogue that the lines were last checked against. */
  formattedRewards: FormattedReward[];
  /** May outlive the lines that set it: screens read `selectRewardCartType`. */
  rewardCartType?: string | null;
  /** How often the user has changed the bag or an order has emptied it. */
  changes: number;
}
