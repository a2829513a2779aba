import type { Id, OrderProduct, PriorityDiscountStep } from '@/pricing/products/types';
import type {
  FreeProduct,
  LinePromotionPoints,
  PercentageDiscounts,
  SelectedFreeProduct,
  YListFreeGoods,
} from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';

/** A product in the basket. Any field can be missing: a redeemed reward, for one, has no prices. */
export type BasketProduct = Partial<OrderProduct>;

/** One line of the basket. */
export interface CartItem {
  id: Id;
  item: BasketProduct | null;
  /** Whole sale units. */
  quantity: number;
  /** Its place in the suggested order. */
  displayRank?: number | null;
  isDepositInfoRack?: boolean;
  isReturn?: boolean;
  isSuggestedSKUCarousel?: boolean;
  /** Free goods and points that the line earns by itself. */
  freeProductQuantity?: number;
  promoRewardPoints?: number;
}

/** How a store's orders are divided between its internal and its external warehouse. */
export interface SplitRule {
  postalCode?: string | null;
  internalWareHouseId?: string | null;
  externalWareHouseId?: string | null;
  /** "Y" where no rule names the store's warehouses. */
  generalRule?: string | null;
  /** "Y" or "N": the warehouses that a general rule covers. */
  internalWareHouse?: string | null;
  externalWareHouse?: string | null;
  /** "Y" lets a basket become two orders. */
  split?: string | null;
  /** One of `SplitType`. */
  type?: string | null;
  /** Beverage units from which beverages go to the external warehouse. */
  hasMoreThanBeverage?: number | null;
  splitDecisionObjId?: Id | null;
}

/** A store without a rule has nothing, null or an empty record. */
export type StoreSplitRule = SplitRule | null | undefined;

/** The basket divided between the two warehouses. */
export interface SplitOrderDetails {
  /** All lines when the basket stays one order. */
  foods: CartItem[];
  beverages: CartItem[] | null;
  isSplit: boolean;
  isExternal: boolean;
  /** Beverage units of the external warehouse; null when there are none. */
  externalBeveragesQuantityCount?: number | null;
  /** Beverages alone, and enough of them for the external warehouse. */
  hasMoreThanBeverage: boolean;
}

/** What prices need to know of the basket beside its lines. */
export interface CartDetails {
  splitOrderDetails?: SplitOrderDetails | null;
  /** Containers that the store hands back. */
  depositData?: readonly CartItem[] | null;
  /** "SNACK" or "BEVERAGE", in any letter case. */
  cartType?: string | null;
}

/** What promotions take off a line, for its whole quantity. */
interface DerivedPromoDiscount extends PercentageDiscounts {
  /** The value of the free goods that the line earns by itself. */
  buyXGetY: number;
  fixed: number;
  isOnlineFixedDiscount: boolean;
  isOnlineFixedTagDiscount: boolean;
  fixedPercentDiscount: number;
  onlineFixedPercentDiscount: number;
}

/** Amounts of a line that differ by warehouse: each has a twin that ends in `External`. */
export type WarehouseAmount =
  | 'derivedPriceWithSubTotal'
  | 'derivedNetPrice'
  | 'derivedTax'
  | 'derivedIEPSTax'
  | 'contractualDiscount'
  | 'promotionalDiscount'
  | 'welcomeDiscount';

/** The external ids of the promotions that apply to a line. */
export interface PromotionKeys {
  externalIds: (Id | null | undefined)[];
  conditionsExternalId: (Id | null | undefined)[];
  benefits: (Id | null | undefined)[];
}

/** A priced line: every amount is for its whole quantity. */
export interface CartProduct extends Record<WarehouseAmount | `${WarehouseAmount}External`, number> {
  id: Id | null;
  product: BasketProduct;
  quantity: number;
  /** What the line earns by itself. */
  freeProduct: FreeProduct | null;
  freeReward: LinePromotionPoints | null;
  /** At list price. */
  derivedPrice: number;
  derivedExternalPrice: number;
  derivedPromoDiscount: DerivedPromoDiscount;
  /** The eco and sugar taxes that the external warehouse charges apart. */
  intermediateExternalTax: number;
  depositTotal: number;
  sugarLevy: number;
  requestObject: { basePrice: number; discounts: readonly PriorityDiscountStep[] } | undefined;
  isSuggestedSKUCarousel: boolean;
  /** The percentage of the tier that the basket has reached. */
  layeredDiscountPercent: Amount;
  promotionsKeys: PromotionKeys | null;
  item: BasketProduct;
}

export interface ProductsWithPromoPoints {
  products: Id[];
  points: number;
  buyQty: Amount;
  rewardPoints: Amount;
  pointsMultiplier: Amount;
}

/** A priced basket. */
export interface CartPricing {
  cartproducts: CartProduct[];
  /** What the basket earns as a whole. */
  freeProducts: FreeProduct[];
  /** Every promotion that applied, once. */
  promoIds: (Id | null)[];
  /** Promotions whose gifts the store chooses. These and the rest are missing from a basket that was never priced. */
  freeProductsFromYList?: YListFreeGoods[];
  selectedFreeProductsFromYList?: SelectedFreeProduct[];
  freePromoIdsFromYList?: Id[];
  productsWithPromoPoints?: ProductsWithPromoPoints[];
}

/** What a basket costs, for the checkout. */
export interface BasketSummary {
  /** The goods at list price, free goods included. */
  subTotalValue: number;
  totalTaxValue: number;
  totalIEPSTaxValue: number;
  contractualDiscount: number;
  totalPromoDiscount: number;
  totalSave: number;
  /** Before taxes and deposits. */
  netAmount: number;
  /** To pay. */
  finalAmount: number;
  /** Despite its name, for the ordinary fixed percentage. */
  isFixedOnlineDiscountApplied: boolean;
  fixedDiscountInPercent: number;
  /** Charged less handed back. */
  depositTotal: number;
  sugarLevy: number;
  isOnlineDiscountApplied: boolean;
  onlineDiscountInPercent: number;
  /** What the goods cost that the store gives back; only with such goods. */
  returns?: number;
}

/** What a basket costs before taxes, for the basket page of some markets. */
export interface BasketPageSummary extends BasketSummary {
  /** Not part of the final amount. */
  taxAmount: number;
}
