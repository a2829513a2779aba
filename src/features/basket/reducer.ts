import type { CartPricing } from '@/pricing/basket/types';
import { RESET_DATA, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import type {
  BasketCatalogue,
  BasketLoadMarks,
  CartState,
  ProductCartState,
  SummaryDataValues,
  SummaryValues,
} from './types';

const nothingPriced: CartPricing = {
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

const noSummary: SummaryDataValues = { basketSummary: noAmounts, checkoutSummary: noAmounts };

const noCatalogue: BasketCatalogue = {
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
  location: [],
  rewardCartProducts: [],
  isProductBff: false,
  promoList: [],
};

const nothingLoaded: BasketLoadMarks = {
  allPromotionalProductsLoaded: false,
  formattedProductsLoaded: false,
  splitRulesLoaded: false,
  soProcessed: false,
  soProcessedBev: false,
};

const emptyBasket: ProductCartState = {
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
    alreadyInCart: { show: false },
    layeredPromotion: { showPromotionToast: false, layeredPercentage: 0, layeredCombPercentage: 0 },
    productAlreadyAdded: false,
    showFreeProductToast: false,
    showPromotionPointToast: false,
  },
  isSoProductsAlreadyInBasket: false,
  promoRewardPoints: 0,
  extraData: noCatalogue,
  dataLoaded: nothingLoaded,
};

export function productCartReducer(state = emptyBasket, action: SharedAction): ProductCartState {
  switch (action.type) {
    case RESET_DATA: {
      // The catalogue is loaded anew at every start; the basket itself stays.
      const extraData = { ...noCatalogue, isProductBff: state.extraData.isProductBff };
      return { ...state, extraData, dataLoaded: nothingLoaded };
    }
    case STORE_REPLACED: {
      const { selectedCategoryType, extraData, dataLoaded } = state;
      return { ...emptyBasket, selectedCategoryType, extraData, dataLoaded };
    }
    default:
      return state;
  }
}

const emptyCart: CartState = {
  cartData: null,
  productsCount: 0,
  productsData: [],
  rewardsData: [],
  rewardsCount: 0,
  rewardCartData: null,
  rewardCartType: null,
  orderData: null,
  freeProductsCount: 0,
  expirationDate: null,
  splitOrderDetails: null,
  cartType: null,
  freeBeverageProductsCount: 0,
  depositData: null,
  depositCount: 0,
  orderNote: null,
  productReturns: null,
  productReturnsCount: 0,
};

export const cartReducer = (state = emptyCart, action: SharedAction): CartState =>
  action.type === STORE_REPLACED ? { ...emptyCart, orderData: state.orderData } : state;
