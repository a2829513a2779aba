// Changes of the basket.
export const UPDATE_CART_SUCCESS = 'UPDATE_CART_SUCCESS_V2' as const;
/**
 * `as const` keeps the literal type, which lets a reducer tell the payloads apart by `type`.
 */
export const ADD_PRODUCTS = 'ADD_PRODUCTS' as const;
export const SHOW_QUANTITY = 'SHOW_QUANTITY' as const;
/**
 * An action carries the string and not the constant's name, and some of the two differ by an
 * ending.
 */
export const UPDATE_DEPOSIT_CART_SUCCESS = 'UPDATE_DEPOSIT_CART_SUCCESS_V2' as const;
export const UPDATE_FREE_PRODUCTS_FROM_Y_LIST_CART_SUCCESS = 'UPDATE_FREE_PRODUCTS_FROM_Y_LIST_CART_SUCCESS' as const;
export const UPDATE_Suggested_SKU_CAROUSEL_TO_CART = 'UPDATE_Suggested_SKU_CAROUSEL_TO_CART' as const;
export const EMPTY_CART = 'EMPTY_CART' as const;
/**
 * Names the part that was ordered, 'Internal' or 'External', whereas `EMPTY_CART` may come without
 * a payload.
 */
export const REMOVE_ORDERED_PART = 'REMOVE_ORDERED_PART' as const;
export const UPDATE_CART_ORDER_NOTE = 'UPDATE_CART_ORDER_NOTE_V2' as const;
/**
 * Has no creator in `actions.ts`; its payload, a string or undefined, is declared in
 * `ProductCartAction`.
 */
export const CART_EXPIRATION_DATE_SUCCESS = 'CART_EXPIRATION_DATE_SUCCESS_V2' as const;

// A notice has been shown.
export const HIDE_FREE_PRODUCT_TOAST = 'HIDE_FREE_PRODUCT_TOAST_V2' as const;
export const HIDE_PROMOTION_TOAST = 'HIDE_PROMOTION_TOAST_V2' as const;
export const HIDE_ALL_PROMOTION_BANNER = 'HIDE_ALL_PROMOTION_BANNER' as const;
export const HIDE_PRODUCT_ALREADY_ADDED_TOAST = 'HIDE_PRODUCT_ALREADY_ADDED_TOAST_V2' as const;

// The suggested order.
export const UPDATE_SUGGESTED_ORDER_CART = 'UPDATE_SUGGESTED_ORDER_CART' as const;
export const RESET_SUGGESTED_ORDER_CART = 'RESET_SUGGESTED_ORDER_CART' as const;
/**
 * Its payload is an object even when the creator is called without arguments.
 */
export const PROCESS_SUGGESTED_ORDER_CART = 'PROCESS_SUGGESTED_ORDER_CART' as const;

/** The order service has taken an order. */
export const CHECKOUT_SUCCESS = 'CHECKOUT_SUCCESS' as const;
