/*
 * Makes the actions that the legacy cart's reducer understands, and the two thunks that load and
 * remove the cart kept by the back end. The plain creators only wrap what the caller has worked
 * out. Each thunk waits for its answer and dispatches only when that is good and still wanted, so
 * the reducer sees no failures.
 */
import { noBody, outcome } from '@/api/outcome';
import { CartAPI } from '@/api/services/CartAPI';
import { listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import type { RewardCartLine } from '@/features/rewards/types';
import type { CartItem } from '@/pricing/basket/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

import type { CartState, ServerCart } from './types';

// The actions of the basket's predecessor. The basket's own types of the same names end in "_V2".

type Added = { cartItems: CartItem[]; count: number } & Pick<CartState, 'freeProductsCount'>;

type Updated = Added &
  Pick<
    CartState,
    | 'expirationDate'
    | 'splitOrderDetails'
    | 'cartType'
    | 'freeBeverageProductsCount'
    | 'depositData'
    | 'depositCount'
    | 'productReturns'
    | 'productReturnsCount'
    | 'orderNote'
  >;

export const addToCartAction = (payload: Added) => ({ type: 'ADD_TO_CART_SUCCESS' as const, payload });
export const updateCartAction = (payload: Updated) => ({ type: 'UPDATE_CART_SUCCESS' as const, payload });
export const addToRewardCartAction = (payload: RewardCartLine[]) => ({
  type: 'ADD_TO_REWARD_CART_SUCCESS' as const,
  payload,
});
export const updateRewardCartAction = (payload: RewardCartLine[]) => ({
  type: 'UPDATE_REWARD_CART_SUCCESS' as const,
  payload,
});
/**
 * The clock is read here and not in the reducer, which therefore gives the same state for the same
 * action.
 */
export const setCartDateAction = () => ({
  type: 'CART_EXPIRATION_DATE_SUCCESS' as const,
  payload: new Date().toISOString(),
});
export const setOrderNote = (payload: string) => ({ type: 'UPDATE_CART_ORDER_NOTE' as const, payload });

/**
 * The const types above keep each type a literal, which lets the reducer's switch tell the
 * payloads apart. The last two have no creator, since the thunks below dispatch them directly.
 */
export type LegacyCartAction =
  | ReturnType<
      | typeof addToCartAction
      | typeof updateCartAction
      | typeof addToRewardCartAction
      | typeof updateRewardCartAction
      | typeof setCartDateAction
      | typeof setOrderNote
    >
  | { type: 'GET_CART_SUCCESS'; payload: ServerCart }
  | { type: 'REMOVE_CART_SUCCESS' };

/** Loads the cart that the back end keeps. A failure changes nothing. */
export const getCartAction =
  ({ orderType }: { orderType: string }, config: RequestConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The reducer maps over items, so the expected shape names it as a list.
    const answer = await outcome(CartAPI.getCart<ServerCart>(orderType, config), recordOf({ items: listOf() }));
    // getState is called after the wait, so the check sees the state as it is when the answer
    // arrives, not as it was when the call began.
    if (answer.ok && isStillWanted(config, getState())) dispatch({ type: 'GET_CART_SUCCESS', payload: answer.data });
  };

/**
 * The unused first parameter keeps config in second place, as in getCartAction.
 */
export const removeFromCartAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await outcome(CartAPI.removeCart({}, config), noBody);
    if (answer.ok && isStillWanted(config, getState())) dispatch({ type: 'REMOVE_CART_SUCCESS' });
  };
