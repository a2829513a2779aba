import type { PricedCatalogue } from '@/features/catalogue/types';
import type { FreeGoodReward, OrderState } from '@/features/orders/types';
import type { CreditData, Store } from '@/features/session/types';

// Actions that slices of several features answer. What one feature alone answers stays in its own folder.

/** The user signed in, by hand, in a browser or silently. */
export const LOGIN_USER_SUCCESS = 'LOGIN_USER_SUCCESS' as const;
/** The user signed out. */
export const LOGOUT_USER_SUCCESS = 'LOGOUT_USER_SUCCESS' as const;
/** The app starts: marks of loads that the last run left open go back to their beginning. */
export const RESET_DATA = 'GLOB_RESET_DATA' as const;

/** The user picked a store, maybe the one that is current already. */
export const CHANGE_CURRENT_STORE = 'CHANGE_CURRENT_STORE' as const;
/** Another store than before is current: what was gathered for the last one, baskets among it, goes. */
export const STORE_REPLACED = 'STORE_REPLACED' as const;

/** The credit of the current store; it may come from either of two back ends. */
export const ORDER_CREDIT_UPDATE = 'ORDER_CREDIT_UPDATE' as const;
export const ORDER_CREDIT_RESET = 'ORDER_CREDIT_RESET' as const;

/** The current store's catalogue is priced, on the device or by the products service. */
export const PRODUCTS_FORMATTED_SUCCESS = 'PRODUCTS_FORMATTED_SUCCESS' as const;
/** How the current store's orders are divided between its warehouses; null where they are not. */
export const SPLIT_RULE_SUCCESS = 'SPLIT_RULE_SUCCESS' as const;
export const SPLIT_ORDER_DECISION_TABLE_ERROR = 'SPLIT_ORDER_DECISION_TABLE_ERROR' as const;

/** The store's redeemed rewards that can go into the basket. */
export const REWARD_ORDER_PRODUCTS = 'REWARD_ORDER_PRODUCTS' as const;

/** The basket takes in the quantity that waits. Every other action has it do so too. */
export const SETTLE_BASKET = 'SETTLE_BASKET' as const;

/** A search opens: what it found last time, and the phrase, go. */
export const EMPTY_SEARCH_RESULTS = 'EMPTY_SEARCH_RESULTS' as const;

/** Slices that answer nothing yet take it too: a reducer without an exact action makes the store accept any type. */
export type SharedAction =
  | { type: typeof LOGOUT_USER_SUCCESS | typeof RESET_DATA | typeof STORE_REPLACED | typeof ORDER_CREDIT_RESET }
  | { type: typeof SETTLE_BASKET }
  | { type: typeof LOGIN_USER_SUCCESS; payload: unknown; isRenewal?: boolean }
  | { type: typeof CHANGE_CURRENT_STORE; payload: Store }
  | { type: typeof ORDER_CREDIT_UPDATE; payload: { credit?: CreditData | null } }
  | { type: typeof PRODUCTS_FORMATTED_SUCCESS; payload: PricedCatalogue }
  | { type: typeof SPLIT_RULE_SUCCESS; payload: NonNullable<OrderState['splitRule']> | null }
  | { type: typeof SPLIT_ORDER_DECISION_TABLE_ERROR; payload?: string }
  | { type: typeof REWARD_ORDER_PRODUCTS; payload: FreeGoodReward[] }
  | { type: typeof EMPTY_SEARCH_RESULTS; payload: 'products' | 'stores' | 'notifications' };
