/*
 * Creates the catalogue's actions for products, promotion rules and the suggested order, and joins
 * their types into one union for reducers. Each of the three loads has an action for its start,
 * its result and its failure. Creators only build plain objects; they neither call the service nor
 * read state.
 */
import type { Product } from '@/pricing/products/types';
import type { PromotionRules } from '@/pricing/promotions/types';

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
} from './actionTypes';
import type { BoundPromotions, CatalogueMetadata, CategoryChoice, SuggestedOrderProduct } from './types';

// The actions that the basket answers too. What only one slice of the catalogue answers stands beside that slice.

interface BesideProducts {
  depositsProduct: Product[];
  metadata?: CatalogueMetadata | null;
  /** The store only collects points: no promotions will be loaded for it. */
  isCE: boolean;
}

export const productsRequested = () => ({ type: PRODUCTS_CALL_API });
/**
 * The extra fields are spread next to payload, not into it: a reducer reads action.isCE and
 * action.depositsProduct, while action.payload is the bare product array.
 */
export const productsLoaded = (products: Product[], beside: BesideProducts) => ({
  type: PRODUCTS_SUCCESS,
  payload: products,
  ...beside,
});
export const productsFailed = (message?: string) => ({ type: PRODUCTS_ERROR, payload: message });

export const updateCategoryTypeAction = (choice: CategoryChoice) => ({
  type: UPDATE_SELECTED_CATEGORY_TYPE,
  payload: choice,
});

export const rulesRequested = () => ({ type: PROMOTION_CALL_API });
export const rulesLoaded = (rules: PromotionRules) => ({ type: PROMOTION_PRODUCT_SUCCESS, payload: rules });
/**
 * Has the same payload as rulesFailed but a type of its own, so reducers can tell the two apart;
 * swapping them would still look right at the call.
 */
export const rulesRefused = (message?: string) => ({ type: PROMOTION_PRODUCT_ERROR, payload: message });
export const rulesFailed = (message?: string) => ({ type: PROMOTION_ERROR, payload: message });
export const promotionsCleared = () => ({ type: CLEAR_PROMOTION_STATE });
/**
 * productLoading is false unless the caller passes true, and it travels beside the payload.
 */
export const promotionsBound = (promotions: BoundPromotions, productLoading = false) => ({
  type: ALL_PROMOTIONAL_PRODUCT_SUCCESS,
  payload: promotions,
  productLoading,
});

/**
 * The start of a load is sent as the reset type, so a reducer sees no separate request action.
 */
export const suggestedOrderRequested = () => ({ type: SUGGESTED_ORDER_RESET });
export const suggestedOrderLoaded = (lines: SuggestedOrderProduct[]) => ({
  type: SUGGESTED_ORDER_RECOMMENDATIONS,
  payload: lines,
});
/** The service may also answer so for a store without an order. */
export const suggestedOrderFailed = (message?: string, isAnswer = false) => ({
  type: SUGGESTED_ORDER_ERROR,
  payload: message,
  isAnswer,
});

/**
 * Derived from the creators, so a changed payload reaches the reducers' types by itself. A new
 * creator must be added here by hand, or reducers typed with this union will not know its action.
 */
export type CatalogueAction = ReturnType<
  | typeof productsRequested
  | typeof productsLoaded
  | typeof productsFailed
  | typeof updateCategoryTypeAction
  | typeof rulesRequested
  | typeof rulesLoaded
  | typeof rulesRefused
  | typeof rulesFailed
  | typeof promotionsCleared
  | typeof promotionsBound
  | typeof suggestedOrderRequested
  | typeof suggestedOrderLoaded
  | typeof suggestedOrderFailed
>;
