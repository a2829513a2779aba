/*
 * Builds the plain actions that change the basket and joins their types into one union for the
 * reducer. The creators pass their payload on unchanged, except the one for formatted products,
 * which adds the site's id. The union is taken from the creators' return types, so a changed
 * payload reaches the reducer's types by itself, but a new creator has to be added to the union by
 * hand.
 */
import { useEnv as buildSettings } from '@/config/build';
import type { CatalogueAction } from '@/features/catalogue/actions';
import type { PricedCatalogue } from '@/features/catalogue/types';
import type { Id } from '@/pricing/products/types';
import type { setAllPromotionsAction, setCurrentLanguageAction } from '@/state/global/actions';
import { PRODUCTS_FORMATTED_SUCCESS, RESET_DATA, SETTLE_BASKET, type SharedAction } from '@/state/sharedActionTypes';

import {
  ADD_PRODUCTS,
  type CART_EXPIRATION_DATE_SUCCESS,
  EMPTY_CART,
  HIDE_ALL_PROMOTION_BANNER,
  HIDE_FREE_PRODUCT_TOAST,
  HIDE_PRODUCT_ALREADY_ADDED_TOAST,
  HIDE_PROMOTION_TOAST,
  PROCESS_SUGGESTED_ORDER_CART,
  REMOVE_ORDERED_PART,
  RESET_SUGGESTED_ORDER_CART,
  SHOW_QUANTITY,
  UPDATE_CART_ORDER_NOTE,
  UPDATE_CART_SUCCESS,
  UPDATE_DEPOSIT_CART_SUCCESS,
  UPDATE_FREE_PRODUCTS_FROM_Y_LIST_CART_SUCCESS,
  UPDATE_SUGGESTED_ORDER_CART,
  UPDATE_Suggested_SKU_CAROUSEL_TO_CART,
} from './actionTypes';
import type { Addition, BasketPart, GiftChoice, LineChange, SuggestedOrderLine } from './types';

/**
 * Takes a batch, so several lines can enter the basket with one action.
 */
export const addProductsAction = (payload: Addition) => ({ type: ADD_PRODUCTS, payload });
/**
 * The quantity is the new number and not a step: two presses of plus on a line of 1 send 2 and
 * then 3.
 */
export const updateCartAction = (payload: LineChange) => ({ type: UPDATE_CART_SUCCESS, payload });
/** The same change, of which only the number is there at once: all else follows with the next action. */
export const showQuantityAction = (payload: LineChange) => ({ type: SHOW_QUANTITY, payload });
/**
 * Carries no payload, so whatever is to be settled must already be in the state when this is sent.
 */
export const settleBasketAction = () => ({ type: SETTLE_BASKET });
export const updateDepositCartAction = (payload: LineChange) => ({ type: UPDATE_DEPOSIT_CART_SUCCESS, payload });
export const updateFreeProductsFromYListPromotionCartAction = (payload: GiftChoice) => ({
  type: UPDATE_FREE_PRODUCTS_FROM_Y_LIST_CART_SUCCESS,
  payload,
});
/**
 * The id is the whole message; no quantity goes with it.
 */
export const updateSuggestedSKUCarouselToCartAction = (payload: { id: Id }) => ({
  type: UPDATE_Suggested_SKU_CAROUSEL_TO_CART,
  payload,
});
/** Empties the deposits, the returns, or else the whole basket. */
export const emptyCartAction = (payload?: { cartType?: BasketPart | null }) => ({ type: EMPTY_CART, payload });
/** Only one part of a split basket became an order. */
export const removeOrderedPartAction = (part: 'Internal' | 'External') => ({
  type: REMOVE_ORDERED_PART,
  payload: part,
});
export const setOrderNote = (note: string) => ({ type: UPDATE_CART_ORDER_NOTE, payload: note });

/**
 * This and the next three carry nothing, so the reducer learns from the type alone which notice to
 * hide.
 */
export const hideProductAlreadyAddedAction = () => ({ type: HIDE_PRODUCT_ALREADY_ADDED_TOAST });
export const hidePromotionToastAction = () => ({ type: HIDE_PROMOTION_TOAST });
export const hideAllPromotionToastAction = () => ({ type: HIDE_ALL_PROMOTION_BANNER });
export const hideFreeProductToastAction = () => ({ type: HIDE_FREE_PRODUCT_TOAST });

/**
 * Of a suggested line just the id and the quantity are accepted, so callers need not hold the rest
 * of it.
 */
export const updateSuggestedOrderCartAction = (payload: { item: Pick<SuggestedOrderLine, 'id' | 'quantity'> }) => ({
  type: UPDATE_SUGGESTED_ORDER_CART,
  payload,
});
export const resetSuggestedOrderCartAction = () => ({ type: RESET_SUGGESTED_ORDER_CART });
/**
 * The default keeps the payload an object, so its flags can be read without a check, though either
 * may be undefined.
 */
export const processSuggestedOrderCartAction = (payload: { isBeverage?: boolean; isTurkey?: boolean } = {}) => ({
  type: PROCESS_SUGGESTED_ORDER_CART,
  payload,
});

/**
 * Callers cannot pass `siteId`, as the type leaves it out; it is read from the build settings at
 * the time of the call. `Number` makes it numeric, so a setting of '12' becomes 12. `useEnv` is
 * called here as a plain function outside a component, so it must not come to depend on React's
 * hooks.
 */
export const updateFormattedProductsAction = (catalogue: Omit<PricedCatalogue, 'siteId'>) => ({
  type: PRODUCTS_FORMATTED_SUCCESS,
  payload: { ...catalogue, siteId: Number(buildSettings().API_SITE_ID) },
});
/**
 * Sends the type from the shared actions, not one of the basket's own.
 */
export const resetExtraDataLoadingAction = () => ({ type: RESET_DATA });

/** All that the basket answers. */
export type ProductCartAction =
  | SharedAction
  | CatalogueAction
  | ReturnType<typeof setCurrentLanguageAction | typeof setAllPromotionsAction>
  | ReturnType<
      | typeof addProductsAction
      | typeof updateCartAction
      | typeof showQuantityAction
      | typeof updateDepositCartAction
      | typeof updateFreeProductsFromYListPromotionCartAction
      | typeof updateSuggestedSKUCarouselToCartAction
      | typeof emptyCartAction
      | typeof removeOrderedPartAction
      | typeof setOrderNote
      | typeof hideProductAlreadyAddedAction
      | typeof hidePromotionToastAction
      | typeof hideAllPromotionToastAction
      | typeof hideFreeProductToastAction
      | typeof updateSuggestedOrderCartAction
      | typeof resetSuggestedOrderCartAction
      | typeof processSuggestedOrderCartAction
    >
  | { type: typeof CART_EXPIRATION_DATE_SUCCESS; payload: string | undefined };
