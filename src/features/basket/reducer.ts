/*
 * Answers every action that reaches the basket. A quantity that was shown but not yet priced is
 * settled first, and the action then works on that settled state. Changes of lines, gifts,
 * deposits and returns go to the functions in lines/changes, notes and toasts are handled here,
 * and anything unknown passes on to the catalogue reducer.
 */
import type { Id } from '@/pricing/products/types';
import { STORE_REPLACED } from '@/state/sharedActionTypes';

import type { ProductCartAction } from './actions';
import {
  ADD_PRODUCTS,
  CART_EXPIRATION_DATE_SUCCESS,
  EMPTY_CART,
  HIDE_ALL_PROMOTION_BANNER,
  HIDE_FREE_PRODUCT_TOAST,
  HIDE_PRODUCT_ALREADY_ADDED_TOAST,
  HIDE_PROMOTION_TOAST,
  REMOVE_ORDERED_PART,
  SHOW_QUANTITY,
  UPDATE_CART_ORDER_NOTE,
  UPDATE_CART_SUCCESS,
  UPDATE_DEPOSIT_CART_SUCCESS,
  UPDATE_FREE_PRODUCTS_FROM_Y_LIST_CART_SUCCESS,
  UPDATE_Suggested_SKU_CAROUSEL_TO_CART,
} from './actionTypes';
import { catalogueCacheReducer } from './catalogueCache/reducer';
import { emptyBasket } from './initialState';
import {
  emptied,
  handleCart,
  handleDepositCart,
  handleFreeProductsCart,
  joined,
  settled,
  withoutOrderedPart,
  withQuantityShown,
} from './lines/changes';
import type { BasketNotices, ProductCartState } from './types';

export { cartReducer } from './legacyCart';

/**
 * Merges at the top level alone: a nested notice such as `layeredPromotion` must be passed whole,
 * or its other fields are lost.
 */
const noticed = (state: ProductCartState, notices: Partial<BasketNotices>): ProductCartState => ({
  ...state,
  config: { ...state.config, ...notices },
});

export function productCartReducer(last = emptyBasket, action: ProductCartAction): ProductCartState {
  // Must run before the switch. A case that read `last` would build on totals that lag behind the
  // quantity on screen.
  const state = settled(last);
  switch (action.type) {
    case ADD_PRODUCTS:
      return joined(state, action.payload);
    case UPDATE_CART_SUCCESS:
      return handleCart(state, action.payload);
    case SHOW_QUANTITY:
      return withQuantityShown(state, action.payload);
    case UPDATE_FREE_PRODUCTS_FROM_Y_LIST_CART_SUCCESS:
      return handleFreeProductsCart(state, action.payload);
    case UPDATE_DEPOSIT_CART_SUCCESS:
      return handleDepositCart(state, action.payload);
    case EMPTY_CART:
      // Without a cart type the whole basket is emptied; 'Deposits' or 'Returns' empties that list
      // alone.
      return emptied(state, action.payload?.cartType);
    case REMOVE_ORDERED_PART:
      return withoutOrderedPart(state, action.payload);
    case STORE_REPLACED:
      // The lines go first, so the catalogue reducer handles the new store with an empty basket.
      return catalogueCacheReducer(emptied(state), action);

    case UPDATE_Suggested_SKU_CAROUSEL_TO_CART: {
      // Lines with another id stay the same records.
      const unmarked = <Line extends { id: Id | null }>(lines: readonly Line[]) =>
        lines.map(line => (line.id === action.payload.id ? { ...line, isSuggestedSKUCarousel: false } : line));
      // Each change makes the priced lines anew, from those in `productsData`.
      return {
        ...state,
        productsData: unmarked(state.productsData),
        cartProducts: { ...state.cartProducts, cartproducts: unmarked(state.cartProducts.cartproducts) },
      };
    }
    case UPDATE_CART_ORDER_NOTE:
      return { ...state, orderNote: action.payload };
    case CART_EXPIRATION_DATE_SUCCESS:
      return { ...state, expirationDate: action.payload };

    case HIDE_PROMOTION_TOAST:
      // Turns off the flag alone; the percentages of the promotion stay in place.
      return noticed(state, { layeredPromotion: { ...state.config.layeredPromotion, showPromotionToast: false } });
    case HIDE_ALL_PROMOTION_BANNER:
      // With no such notice the state is returned as it is, so nothing that watches it sees a
      // change.
      return state.config.allProductsPromotion
        ? noticed(state, { allProductsPromotion: { showPromotionToast: false } })
        : state;
    case HIDE_FREE_PRODUCT_TOAST:
      return noticed(state, { showFreeProductToast: false });
    case HIDE_PRODUCT_ALREADY_ADDED_TOAST:
      return noticed(state, { productAlreadyAdded: false });
    default:
      // Also reached by actions of other slices.
      return catalogueCacheReducer(state, action);
  }
}
