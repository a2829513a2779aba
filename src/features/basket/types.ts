import type { ClearBasketType } from '@/config/constants/orders';
import type { SiteId } from '@/config/markets';
import type { BoundPromotions, PromoListEntry, SuggestedOrderProduct } from '@/features/catalogue/types';
import type { FreeGoodReward } from '@/features/orders/types';
import type { RewardCartLine } from '@/features/rewards/types';
import type { StoreLocation } from '@/features/session/types';
import type { BasketProduct, CartItem, CartPricing, SplitOrderDetails, SplitRule } from '@/pricing/basket/types';
import type { Id, OrderProduct, Product } from '@/pricing/products/types';
import type { PromotionRules, SelectedFreeProduct, WelcomeDiscount } from '@/pricing/promotions/types';

export type BasketPart = (typeof ClearBasketType)[keyof typeof ClearBasketType];

/** A product, deposit or return line gets a quantity; without one it goes. */
export interface LineChange {
  id: Id;
  /** A line that stands already needs none. */
  item?: BasketProduct | null;
  quantity?: number;
  isDepositInfoRack?: boolean;
  isReturn?: boolean;
  siteId?: SiteId;
  isSuggestedSKUCarousel?: boolean;
}

export interface AddedProduct {
  id: Id;
  product: BasketProduct | null;
  /** It adds to what the basket holds of the product. */
  quantity: number | string;
  displayRank?: number | null;
  isSuggestedSKUCarousel?: boolean;
}

/** Products that go into the basket together, whichever way. */
export interface Addition<Product extends AddedProduct = AddedProduct> {
  products: readonly Product[];
  /** The user has agreed to give the basket up for them. */
  replaces?: boolean;
  isSuggestedOrder?: boolean;
  /** The products of a promotion, and whether it takes a fixed percentage off. */
  isFixedPercentDiscount?: boolean;
  siteId?: SiteId;
}

/** What the store chose among the gifts of one promotion. */
export interface GiftChoice {
  selectedFreeProducts?: readonly SelectedFreeProduct[];
  siteId?: SiteId;
}

/** Racks or products that the store hands back. */
export interface HandedBack {
  product: BasketProduct;
  quantity: number;
}

/** The money totals of one page. Null stands for an amount that is not worked out yet. */
export interface SummaryValues {
  subTotal: number | null;
  depositTotal: number | null;
  totalTax: number | null;
  iepsTax: number | null;
  totalSave: number | null;
  finalAmount: number;
  isFixedOnlineDiscountApplied: boolean;
  fixedDiscountInPercent: number;
  returnAmount: number;
  /** Of the internal and the external warehouse's order, when the basket is split. */
  foodsFinalAmount: number;
  beveragesFinalAmount: number;
  netAmount: number | null;
  totalPromotionalDiscount: number | null;
  /** False where the subtotal already includes it. */
  contractualDiscount: number | false | null;
  sugarLevy?: number;
  taxAmount?: number;
  isOnlineDiscountApplied: boolean;
  onlineDiscountInPercent: number;
}

/** The basket page leaves VAT out in some markets; the checkout never does. */
export interface SummaryDataValues {
  basketSummary: SummaryValues;
  checkoutSummary: SummaryValues;
}

/** What the basket wants to tell the user. */
export interface BasketNotices {
  layeredPromotion: { showPromotionToast: boolean; layeredPercentage: number; layeredCombPercentage: number };
  allProductsPromotion?: { showPromotionToast: boolean };
  productAlreadyAdded: boolean;
  showFreeProductToast: boolean;
}

export interface BasketFeatureFlags {
  totalPriceDecimalPlaces: number;
  excludeConversionMultiplier: boolean;
  showFrequentlyBoughtSection: boolean;
  suggestedSKUTryThisCarrouselProductsLimit: number;
  cartTotalByDerivedNetPrice?: boolean;
  freeGoodRewardFlag?: boolean;
}

export interface SuggestedOrderLine {
  id: Id;
  product: OrderProduct;
  quantity: number;
  displayRank?: number;
  /** "Y" marks a hero product. */
  herosFlag?: string;
}

/** What prices a basket: the priced catalogue, its promotions, and the suggested order. */
export interface BasketCatalogue {
  /** -1 until the first priced catalogue. */
  siteId: number;
  featureFlags: BasketFeatureFlags;
  promotionRules: PromotionRules;
  /** Products that arrive priced stand here themselves. */
  allPromotionalProducts?: BoundPromotions['promotionalProducts'];
  welcomeDiscount?: WelcomeDiscount | null;
  /** The catalogue as sent, whichever service sends it; missing while it loads. */
  products?: (Product | OrderProduct)[];
  formattedProducts: OrderProduct[];
  /** Pages of the product carousel. */
  productsChunks: OrderProduct[][];
  allSuggestedRecommendations: SuggestedOrderProduct[];
  /** The suggested order, and the same lines with the user's quantities. */
  suggestedOrder: SuggestedOrderLine[];
  soWithQuantity: SuggestedOrderLine[];
  soTotalQuantity: number;
  soFinalAmount: number;
  /** Suggested products for the try-this carousel, and its pages without what the basket holds. */
  frequentlyBoughtProducts?: SuggestedOrderLine[];
  frequentlyBoughtProductsChunks: OrderProduct[][];
  splitRule: SplitRule | null;
  location: StoreLocation[];
  rewardCartProducts: FreeGoodReward[];
  /** The products service sends the catalogue, priced. */
  isProductBff: boolean;
  promoList: PromoListEntry[];
  routeTypeId?: Id | null;
}

export interface BasketLoadMarks {
  allPromotionalProductsLoaded: boolean;
  formattedProductsLoaded: boolean;
  /** No other store, user or day has begun since the last prices were made: lists show them until newer ones are. */
  lastPricesHold: boolean;
  splitRulesLoaded: boolean;
  /** Until then, nobody knows whether the basket's reward lines can still be delivered. */
  rewardProductsLoaded: boolean;
  soProcessed: boolean;
  soProcessedBev: boolean;
}

export interface ProductCartState {
  productsData: CartItem[];
  /** A line's new quantity, which its stepper shows already. The next action, whichever it is, takes it in first. */
  waitingChange?: LineChange;
  cartProducts: CartPricing;
  /** The internal warehouse's order: everything, unless the basket is split. */
  foodsProducts: CartPricing;
  /** The external warehouse's order. */
  beveragesProducts: CartPricing;
  returnableProducts: CartPricing;
  /** Units, free ones and deposits included. */
  productsCount: number;
  freeProductsCount: number;
  freeBeverageProductsCount: number;
  /** When the basket was last changed, ISO 8601: it lapses after that day. */
  expirationDate?: string;
  splitOrderDetails?: SplitOrderDetails;
  depositData?: CartItem[];
  depositCount: number;
  productReturns?: CartItem[];
  productReturnsCount: number;
  orderNote?: string;
  summaryDataValues: SummaryDataValues;
  foodSummaryDataValue: SummaryDataValues;
  beverageSummaryDataValue: SummaryDataValues;
  /** What the user browses. */
  selectedCategoryType?: string | null;
  config: BasketNotices;
  /** The suggested order was added, and the basket has not been empty since. */
  isSoProductsAlreadyInBasket: boolean;
  promoRewardPoints: number;
  extraData: BasketCatalogue;
  dataLoaded: BasketLoadMarks;
}

/** A cart that the back end keeps. */
export interface ServerCart {
  items: { id: CartItem['id']; count: number }[];
}

/** The basket's predecessor. Only its `orderData` is read: sales targets load again when it changes, after an order. */
export interface CartState {
  cartData: CartItem[] | ServerCart | null;
  productsCount: number;
  productsData: CartItem[] | { id: CartItem['id']; qty: number }[];
  rewardsData: RewardCartLine[];
  rewardsCount: number;
  rewardCartData: RewardCartLine[] | null;
  rewardCartType?: string | null;
  orderData: unknown;
  freeProductsCount?: number;
  expirationDate?: string | null;
  splitOrderDetails?: SplitOrderDetails | null;
  cartType?: string | null;
  freeBeverageProductsCount?: number;
  depositData?: CartItem[] | null;
  depositCount?: number;
  orderNote?: string | null;
  productReturns?: CartItem[] | null;
  productReturnsCount?: number;
}
