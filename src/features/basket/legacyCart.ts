/*
 * Reduces the legacy cart: product lines, rewards, the order note and the answer to the last
 * order. Product changes and reward changes each go through a helper that derives the related
 * fields together, so that lines and counts move in one step. Much of the behaviour lies in the
 * order of the spreads, where a later one overrides an earlier one.
 */
import type { RewardCartLine } from '@/features/rewards/types';
import type { CartItem } from '@/pricing/basket/types';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import { type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import { CHECKOUT_SUCCESS } from './actionTypes';
import type { LegacyCartAction } from './legacyCartActions';
import type { CartState } from './types';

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

/**
 * The count comes from the caller and is not checked against the lines. cartData keeps the lines
 * whole, productsData only four fields of each.
 */
const withLines = (cartItems: CartItem[], count: number) => ({
  cartData: cartItems,
  productsData: cartItems.map(({ id, item, quantity, displayRank }) => ({ id, item, quantity, displayRank })),
  productsCount: count,
});

/**
 * The last line decides the type. Lines of 1 and 2 give a rewardsCount of 3; an empty list gives 0
 * and a null type.
 */
const withRewards = (lines: RewardCartLine[]) => ({
  rewardCartData: lines,
  rewardCartType: lines.at(-1)?.item?.rewardType ?? null,
  rewardsCount: lines.reduce((count, { quantity }) => count + quantity, 0),
  rewardsData: lines.map(({ id, item, quantity }) => ({ id, item, quantity })),
});

const withoutLines = { expirationDate: null, splitOrderDetails: null, cartType: null, orderNote: null };

type CartAction = SharedAction | LegacyCartAction | { type: typeof CHECKOUT_SUCCESS; payload: unknown };

export function cartReducer(state = emptyCart, action: CartAction): CartState {
  switch (action.type) {
    case STORE_REPLACED:
      return { ...emptyCart, orderData: state.orderData };
    case CHECKOUT_SUCCESS:
      return { ...state, orderData: action.payload };
    case 'ADD_TO_CART_SUCCESS': {
      const { cartItems, count, freeProductsCount } = action.payload;
      // withoutLines clears the note along with the date, split and type, so the held note has to
      // be put back after it.
      return {
        ...state,
        ...withoutLines,
        ...withLines(cartItems, count),
        freeProductsCount,
        orderNote: state.orderNote,
        depositData: null,
        depositCount: 0,
      };
    }
    case 'UPDATE_CART_SUCCESS': {
      const { cartItems, count, ...details } = action.payload;
      const { rewardsData, rewardsCount, rewardCartData, rewardCartType, orderData } = state;
      // Does not start from the whole state: a field that is neither carried over here nor in the
      // payload is gone afterwards. A held note wins over the one sent, and an empty one gives way
      // to it. Without lines, withoutLines comes last and overrides even a cartType in the
      // payload.
      return {
        rewardsData,
        rewardsCount,
        rewardCartData,
        rewardCartType,
        orderData,
        ...details,
        ...withLines(cartItems, count),
        ...(cartItems.length > 0 ? { orderNote: state.orderNote || details.orderNote } : withoutLines),
      };
    }
    case 'ADD_TO_REWARD_CART_SUCCESS':
      return { ...state, ...withRewards(action.payload) };
    case 'UPDATE_REWARD_CART_SUCCESS': {
      // A bonus goes with rewards of any type.
      const keepsType = state.rewardCartType && isBonusReward(action.payload.at(-1)?.item);
      // With type A held and a bonus as the last line, the type stays A. When none is held yet,
      // keepsType is null, spreads nothing, and the last line's own type stands.
      return { ...state, ...withRewards(action.payload), ...(keepsType && { rewardCartType: state.rewardCartType }) };
    }
    case 'CART_EXPIRATION_DATE_SUCCESS':
      return { ...state, expirationDate: action.payload };
    case 'UPDATE_CART_ORDER_NOTE':
      return { ...state, orderNote: action.payload };
    case 'GET_CART_SUCCESS': {
      // Server lines carry their number as qty: a count of 2 becomes qty 2, where withLines writes
      // quantity.
      const productsData = action.payload.items.map(({ id, count }) => ({ id, qty: count }));
      return { ...state, cartData: action.payload, depositData: null, productsData };
    }
    case 'REMOVE_CART_SUCCESS':
      return { ...state, cartData: null, depositData: null, depositCount: 0, productsCount: 0, productsData: [] };
    default:
      return state;
  }
}
