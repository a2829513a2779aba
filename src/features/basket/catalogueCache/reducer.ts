/*
 * Reduces the loads of products, prices, promotions, rewards and recommendations into what the
 * basket is priced with, kept in extraData, and into the marks in dataLoaded that tell which loads
 * have arrived. A catalogue passes from PRODUCTS_CALL_API through PRODUCTS_SUCCESS to
 * PRODUCTS_FORMATTED_SUCCESS, and its priced products are stored before the basket's lines are
 * refreshed from them. Data and marks change together in one new state, so no reader sees a mark
 * raised over old data. Suggested lines go through withSuggestedLines, which totals them again for
 * the chosen category.
 */
import type { ProductCartAction } from '@/features/basket/actions';
import {
  PROCESS_SUGGESTED_ORDER_CART,
  RESET_SUGGESTED_ORDER_CART,
  UPDATE_SUGGESTED_ORDER_CART,
} from '@/features/basket/actionTypes';
import { noCatalogue, nothingLoaded } from '@/features/basket/initialState';
import type { BasketCatalogue, BasketLoadMarks, ProductCartState } from '@/features/basket/types';
import {
  ALL_PROMOTIONAL_PRODUCT_SUCCESS,
  CLEAR_PROMOTION_STATE,
  PRODUCTS_CALL_API,
  PRODUCTS_ERROR,
  PRODUCTS_SUCCESS,
  PROMOTION_CALL_API,
  PROMOTION_ERROR,
  PROMOTION_PRODUCT_ERROR,
  PROMOTION_PRODUCT_SUCCESS,
  SUGGESTED_ORDER_ERROR,
  SUGGESTED_ORDER_RECOMMENDATIONS,
  SUGGESTED_ORDER_RESET,
  UPDATE_SELECTED_CATEGORY_TYPE,
} from '@/features/catalogue/actionTypes';
import type { PricedCatalogue } from '@/features/catalogue/types';
import { PROMOTIONS_FILTERED_SUCCESS, SET_CURRENT_LANGUAGE } from '@/state/global/actionTypes';
import {
  PRODUCTS_FORMATTED_SUCCESS,
  RESET_DATA,
  REWARD_ORDER_PRODUCTS,
  SPLIT_ORDER_DECISION_TABLE_ERROR,
  SPLIT_RULE_SUCCESS,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';
import { getChunkData } from '@/utils/lists';

import { inLanguage } from './language';
import { handleRefreshCart, holdsLapsedReward } from './refresh';
import {
  processSuggestedOrder,
  readyToProcess,
  withoutSuggestedOrder,
  withRecommendations,
  withSuggestedLines,
} from './suggestedOrder';

type Basket = ProductCartState;

const CAROUSEL_PRODUCTS = 4;

/**
 * The merge is shallow: a key left out keeps its value, while a key given as undefined overwrites
 * it, which is how PRODUCTS_CALL_API takes the products away. Without marks, dataLoaded stays the
 * same object.
 */
const cached = (basket: Basket, data: Partial<BasketCatalogue>, marks?: Partial<BasketLoadMarks>): Basket => ({
  ...basket,
  extraData: { ...basket.extraData, ...data },
  dataLoaded: marks ? { ...basket.dataLoaded, ...marks } : basket.dataLoaded,
});

const marked = (basket: Basket, marks: Partial<BasketLoadMarks>): Basket => ({
  ...basket,
  dataLoaded: { ...basket.dataLoaded, ...marks },
});

function withCatalogue(basket: Basket, catalogue: PricedCatalogue): Basket {
  const { products, location = [], isProductBff = false, promoList = [] } = catalogue;
  const { siteId, featureFlags } = basket.extraData;
  // A positive siteId is kept over the catalogue's, and new feature flags win over old ones one by
  // one. When isProductBff is set the priced products also serve as the raw ones; otherwise those
  // from PRODUCTS_SUCCESS stay. In the first case a promoList with entries leaves
  // allPromotionalProductsLoaded false until PROMOTIONS_FILTERED_SUCCESS.
  const stored = cached(
    basket,
    {
      location,
      isProductBff,
      siteId: siteId > 0 ? siteId : catalogue.siteId,
      featureFlags: { ...featureFlags, ...catalogue.featureFlags },
      formattedProducts: products,
      productsChunks: getChunkData(products, CAROUSEL_PRODUCTS, false),
      ...(isProductBff ? { products, promoList } : { products: basket.extraData.products ?? [] }),
    },
    {
      formattedProductsLoaded: true,
      lastPricesHold: true,
      ...(isProductBff && { allPromotionalProductsLoaded: promoList.length === 0 }),
    },
  );
  // The refresh goes first because it may drop the last suggested line as sold out, and
  // readyToProcess then sees the empty list and lowers the processed marks.
  return products.length > 0 ? readyToProcess(handleRefreshCart(stored)) : stored;
}

/** Keeps what the basket is priced with, and the suggested order, in step with the loads. */
export function catalogueCacheReducer(state: Basket, action: ProductCartAction): Basket {
  const { extraData, dataLoaded, selectedCategoryType } = state;
  switch (action.type) {
    case RESET_DATA:
      // The catalogue is loaded anew at every start; the basket itself stays.
      return {
        ...state,
        extraData: { ...noCatalogue, isProductBff: extraData.isProductBff },
        dataLoaded: nothingLoaded,
      };
    case STORE_REPLACED:
      // With the mark lowered, freshRewards keeps the held rewards instead of measuring them
      // against this empty list, which would drop them all.
      return cached(state, { rewardCartProducts: [] }, { rewardProductsLoaded: false });
    case SET_CURRENT_LANGUAGE:
      return inLanguage(state, action.payload?.languageCode);

    case PRODUCTS_CALL_API:
      // The last formattedProducts stay until new ones come, but the lowered mark stops a language
      // change from repricing with them.
      return cached(
        state,
        { products: undefined, productsChunks: [] },
        { formattedProductsLoaded: false, lastPricesHold: false, splitRulesLoaded: false },
      );
    case PRODUCTS_SUCCESS: {
      // An empty catalogue is never priced, so nothing else would take the last one away.
      const isEmpty = action.payload.length === 0;
      // With products the mark stays false until their prices come; without any it is raised here,
      // as no pricing follows.
      return cached(
        state,
        { products: action.payload, productsChunks: [], ...(isEmpty && { formattedProducts: [] }) },
        {
          formattedProductsLoaded: isEmpty,
          allPromotionalProductsLoaded: action.isCE || dataLoaded.allPromotionalProductsLoaded,
        },
      );
    }
    case PRODUCTS_ERROR:
      // A failed load counts as finished. With no formattedProducts handleRefreshCart returns the
      // basket as it is, so the user's lines survive the failure.
      return cached(
        state,
        { products: [], formattedProducts: [], productsChunks: [], frequentlyBoughtProductsChunks: [] },
        { formattedProductsLoaded: true, allPromotionalProductsLoaded: true },
      );
    case PRODUCTS_FORMATTED_SUCCESS:
      return withCatalogue(state, action.payload);

    case PROMOTION_CALL_API:
    case CLEAR_PROMOTION_STATE:
      return cached(
        state,
        { promotionRules: {}, allPromotionalProducts: [], welcomeDiscount: null, productsChunks: [] },
        { allPromotionalProductsLoaded: false, formattedProductsLoaded: false },
      );
    case PROMOTION_PRODUCT_SUCCESS:
      // A payload without a promotions list counts as loaded, just like one with an empty list.
      return cached(
        state,
        { promotionRules: action.payload },
        { allPromotionalProductsLoaded: !action.payload.promotions?.length },
      );
    case PROMOTION_ERROR:
    case PROMOTION_PRODUCT_ERROR:
      return cached(state, { promotionRules: {} }, { allPromotionalProductsLoaded: true });
    case PROMOTIONS_FILTERED_SUCCESS:
      return extraData.isProductBff ? marked(state, { allPromotionalProductsLoaded: true }) : state;
    case ALL_PROMOTIONAL_PRODUCT_SUCCESS: {
      const { promotionalProducts, welcomeDiscount, cleanup } = action.payload;
      // A cleanup replaces the promotional products but leaves the marks as they were.
      const marks = cleanup ? undefined : { allPromotionalProductsLoaded: !action.productLoading };
      return handleRefreshCart(cached(state, { allPromotionalProducts: promotionalProducts, welcomeDiscount }, marks));
    }

    case SPLIT_RULE_SUCCESS:
      return cached(state, { splitRule: action.payload }, { splitRulesLoaded: true });
    case SPLIT_ORDER_DECISION_TABLE_ERROR:
      return marked(state, { splitRulesLoaded: false });
    case REWARD_ORDER_PRODUCTS: {
      const stored = cached(state, { rewardCartProducts: action.payload }, { rewardProductsLoaded: true });
      // The check needs the stored basket, since it reads the new rewards and their mark. If two
      // rewards are held and one is now sold out, 1 < 2 and the basket is refreshed. While prices
      // are pending this is left to the refresh in withCatalogue.
      return dataLoaded.formattedProductsLoaded && holdsLapsedReward(stored) ? handleRefreshCart(stored) : stored;
    }

    case SUGGESTED_ORDER_RECOMMENDATIONS:
      return withRecommendations(state, action.payload);
    case SUGGESTED_ORDER_RESET:
    case SUGGESTED_ORDER_ERROR:
      return withoutSuggestedOrder(state);
    case PROCESS_SUGGESTED_ORDER_CART: {
      const { isBeverage = false, isTurkey } = action.payload;
      // Beverages in Turkey raise soProcessedBev alone; elsewhere they raise both marks. The marks
      // are set even if there was no catalogue to process, and withCatalogue lowers them again
      // while no suggested line exists.
      return marked(processSuggestedOrder(state, isBeverage), {
        soProcessed: !(isTurkey && isBeverage),
        soProcessedBev: isBeverage,
      });
    }
    case UPDATE_SUGGESTED_ORDER_CART: {
      const { id, quantity } = action.payload.item;
      // The quantity goes into soWithQuantity alone, so suggestedOrder still has the recommended
      // one for RESET_SUGGESTED_ORDER_CART to restore.
      const lines = extraData.soWithQuantity.map(line => (line.id === id ? { ...line, quantity } : line));
      return withSuggestedLines(state, lines, selectedCategoryType);
    }
    case RESET_SUGGESTED_ORDER_CART:
      return withSuggestedLines(state, extraData.suggestedOrder, selectedCategoryType);
    case UPDATE_SELECTED_CATEGORY_TYPE: {
      const { categoryType, routeTypeId } = action.payload;
      // The category is set before totalling, because withSuggestedLines hands back the basket it
      // was given when the totals do not change.
      const chosen = { ...cached(state, { routeTypeId }), selectedCategoryType: categoryType };
      return withSuggestedLines(chosen, extraData.soWithQuantity, categoryType);
    }
    default:
      return state;
  }
}
