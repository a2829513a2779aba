import type { GiftProduct, Id, Texts, ValueAndPercent } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';

/** The values of layered promotions. */
export interface LayeredField {
  /** Units to buy for each reward, or for the first percentage. */
  buy_qty?: Amount;
  first_layered_discount?: Amount;
  second_layered_discount?: Amount;
  third_layered_discount?: Amount;
  fourth_layered_discount?: Amount;
  buy_qty_second?: Amount;
  buy_qty_third?: Amount;
  buy_qty_fourth?: Amount;
  second_layered_condition?: Amount;
  third_layered_condition?: Amount;
  fourth_layered_condition?: Amount;
  second_layered_product_condition?: Amount;
  third_layered_product_condition?: Amount;
  fourth_layered_product_condition?: Amount;
  /** Quantities of a layered combination, separated by commas. */
  buy_quantity?: Amount;
  percentage?: Amount;
}

/** One value of a promotion. */
export interface PromotionField extends LayeredField {
  /** Units given for each reward. */
  reward_qty?: Amount;
  gift_product?: Id | null;
  giftProducts?: readonly Id[] | null;
  /** The most free units. */
  max_allowed_items?: Amount;
  /** Money to spend for each reward. */
  purchaseAmount?: Amount;
  percentageDiscount?: Amount;
  amount?: Amount;
  percent?: Amount;
  fixed_discount?: Amount;
  onlineDiscount?: boolean | null;
  /** The promotion is for the whole basket. */
  withOutCondition?: boolean | null;
  /** Loyalty points for each reward. */
  point?: Amount;
  /** The most rewards that earn points. */
  maxAllowPoint?: Amount;
  /** The products of the list are counted together. */
  multi_list?: boolean | null;
}

export interface PromotionAction {
  /** One of `PromotionType`. */
  type: string;
  fields?: readonly (PromotionField | null)[] | null;
  message?: Texts | null;
}

export interface PromotionCondition {
  /** One of `PromoConditionType`. */
  type: string;
  id?: Id | null;
  name?: Id | null;
  products?: readonly Id[] | null;
  productsCombinationData?: readonly { id: Id; quantity?: Amount }[] | null;
}

/** One promotion of the store. */
export interface PromotionRule {
  id: Id;
  externalId?: Id | null;
  startDate?: string | null;
  endDate?: string | null;
  /** Only the first counts. */
  actions?: readonly PromotionAction[] | null;
  conditions?: readonly PromotionCondition[] | null;
  conditionsExternalId?: Id | null;
  benefits?: readonly { benefitsexternalId?: Id | null }[] | null;
  routeTypeId?: Id | null;
  /** Set on the device where the store's content hides the promotion's banner. */
  isOnlineFixedPromo?: boolean;
}

export interface PromotionRules {
  /** The first promotion of a kind wins. */
  promotions?: readonly PromotionRule[] | null;
  metadata?: { IsPromotionPurchaseAmountWithVAT?: boolean | null } | null;
}

/** True for promotions that need no gift. */
export type PromotionGift = GiftProduct | readonly GiftProduct[] | true;

/** A promotion bound to one product. */
export interface PromotionalProduct extends PromotionRule {
  /** Null for a promotion of the whole basket. */
  productId: Id | null;
  freeProduct?: PromotionGift;
  /** Which list of products of a layered combination holds this one. */
  conditionOrder?: number;
}

export interface WelcomeDiscount {
  percent: number;
  promoId: Id | null;
}

/** One sale unit at one percentage off. */
export interface LayeredPriceData {
  /** With tax where the market shows prices with tax. */
  price: number;
  discount: number;
  tax: number;
  /** Missing where the products service priced the promotion. */
  iepsTax?: number;
  discountPercent: Amount;
  /** The price of one base unit. */
  unitPrice: number;
  /** Of tiers: the quantity that reaches it. */
  qty?: Amount;
  /** Of tiers: the fields with the quantity and the product of an extra condition. */
  conditionKey?: keyof LayeredField;
  conditionProduct?: keyof LayeredField;
  isOnlineFixedPromo?: boolean;
}

/** What one kind of promotion gives on a product; an empty record without one. */
export interface ProductPromotionEntry {
  promo?: PromotionAction;
  promoCondition?: readonly PromotionCondition[] | null;
  freeProduct?: PromotionGift;
  promoId?: Id;
  layeredPricing?: readonly LayeredPriceData[];
  /** An empty record where the promotion is no fixed percentage. */
  fixedPricing?: Partial<LayeredPriceData>;
  fixedPercentDiscount?: Amount;
}

/** The promotions that take a percentage off the price of a line. */
export type PercentageKind = 'layered' | 'layeredCombination' | 'fixedDiscount' | 'onlineFixedDiscount';

/** The promotions of one product, at most one of each kind. */
export interface ProductPromotion extends Record<PercentageKind, ProductPromotionEntry> {
  buyXGetY: ProductPromotionEntry;
  buyXGetYFromList: ProductPromotionEntry;
  fixed: ValueAndPercent & { promoId?: Id };
  productCombGetY: ProductPromotionEntry;
  productListDiscount: ProductPromotionEntry;
  buyXAmountGetY: ProductPromotionEntry;
  bXgYPoints: ProductPromotionEntry;
}

/** What percentages take off a line, for its whole quantity. */
export type PercentageDiscounts = Record<PercentageKind, number>;

/** The percentage that the basket has reached; an empty record without one. */
export interface AppliedLayeredTier extends Partial<LayeredPriceData> {
  index?: number;
  /** Of the last tier. */
  maxPercentage?: Amount;
  applicableQty?: Amount;
  /** A higher percentage can still be reached. */
  showBanner?: boolean;
}

/** Free goods earned by a promotion. */
export interface FreeProduct {
  product: GiftProduct;
  freeProductQty: number;
  promoId?: Id;
  isFreeProduct?: true;
}

/** A gift that the store has chosen, with its units. */
export interface SelectedFreeProduct extends Omit<FreeProduct, 'product'> {
  product: GiftProduct & { quantity?: number };
}

/** What a promotion with several gifts offers, and what the store has chosen. */
export interface YListFreeGoods {
  /** Each with the whole quantity. */
  freeProducts: FreeProduct[];
  selectedFreeProducts: readonly SelectedFreeProduct[];
  selectedFreeProductsCount: number;
  freeProductQty: number;
  promoId: Id;
}

export interface LinePromotionPoints {
  freeRewardPoints: number;
  promoId: Id | undefined;
  buyQty: Amount;
  rewardPoints: Amount;
  pointsMultiplier: Amount;
}

export interface CartPromotionPoints {
  productIds: Id[];
  promoRewardPoints: number;
  promoId: Id;
  buyQty: Amount;
  pointsMultiplier: Amount;
  rewardPoints: Amount;
}
