/*
 * Builds up the state of a basket before anything is priced, summed up or loaded, from small parts
 * to emptyBasket. The same objects stand in several places, nothingPriced in four fields and
 * noSummary in three, so an update has to copy what it changes: a write in place would show in all
 * of them. When a basket is emptied as a whole, emptied in lines/changes.ts spreads emptyBasket
 * and puts back the category type, extra data and load marks.
 */
import type { CartPricing } from '@/pricing/basket/types';

import type { BasketCatalogue, BasketLoadMarks, ProductCartState, SummaryDataValues, SummaryValues } from './types';

export const nothingPriced: CartPricing = {
  cartproducts: [],
  freeProducts: [],
  freeProductsFromYList: [],
  selectedFreeProductsFromYList: [],
  freePromoIdsFromYList: [],
  promoIds: [],
  productsWithPromoPoints: [],
};

const noAmounts: SummaryValues = {
  subTotal: null,
  depositTotal: null,
  totalTax: null,
  iepsTax: null,
  totalSave: null,
  finalAmount: 0,
  isFixedOnlineDiscountApplied: false,
  fixedDiscountInPercent: 0,
  returnAmount: 0,
  foodsFinalAmount: 0,
  beveragesFinalAmount: 0,
  netAmount: null,
  totalPromotionalDiscount: null,
  contractualDiscount: null,
  isOnlineDiscountApplied: false,
  onlineDiscountInPercent: 0,
};

export const noSummary: SummaryDataValues = { basketSummary: noAmounts, checkoutSummary: noAmounts };

/**
 * An addition that names no siteId takes the one held here, -1 at first. freeGoodRewardFlag is
 * left out, so withLines counts redeemed rewards as products that keep a basket going.
 */
export const noCatalogue: BasketCatalogue = {
  siteId: -1,
  featureFlags: {
    totalPriceDecimalPlaces: 0,
    excludeConversionMultiplier: false,
    showFrequentlyBoughtSection: false,
    suggestedSKUTryThisCarrouselProductsLimit: 0,
  },
  promotionRules: {},
  allPromotionalProducts: [],
  products: [],
  formattedProducts: [],
  productsChunks: [],
  allSuggestedRecommendations: [],
  suggestedOrder: [],
  soWithQuantity: [],
  soTotalQuantity: 0,
  soFinalAmount: 0,
  frequentlyBoughtProductsChunks: [],
  splitRule: null,
  location: [],
  rewardCartProducts: [],
  isProductBff: false,
  promoList: [],
};

export const nothingLoaded: BasketLoadMarks = {
  allPromotionalProductsLoaded: false,
  formattedProductsLoaded: false,
  lastPricesHold: false,
  splitRulesLoaded: false,
  rewardProductsLoaded: false,
  soProcessed: false,
  soProcessedBev: false,
};

/**
 * Deposit lines, return lines, the expiration date and a waiting change are absent, so a basket
 * built from this has none. Layered percentages start at 0, so a first tier of 5 is higher and
 * raises the toast.
 */
export const emptyBasket: ProductCartState = {
  productsData: [],
  cartProducts: nothingPriced,
  foodsProducts: nothingPriced,
  beveragesProducts: nothingPriced,
  returnableProducts: nothingPriced,
  productsCount: 0,
  freeProductsCount: 0,
  freeBeverageProductsCount: 0,
  depositCount: 0,
  productReturnsCount: 0,
  summaryDataValues: noSummary,
  foodSummaryDataValue: noSummary,
  beverageSummaryDataValue: noSummary,
  config: {
    layeredPromotion: { showPromotionToast: false, layeredPercentage: 0, layeredCombPercentage: 0 },
    productAlreadyAdded: false,
    showFreeProductToast: false,
  },
  isSoProductsAlreadyInBasket: false,
  promoRewardPoints: 0,
  extraData: noCatalogue,
  dataLoaded: nothingLoaded,
};
