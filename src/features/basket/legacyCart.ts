import { type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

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

export const cartReducer = (state = emptyCart, action: SharedAction): CartState =>
  action.type === STORE_REPLACED ? { ...emptyCart, orderData: state.orderData } : state;
