import type { Id } from '@/pricing/products/types';

import type { BasketProduct, CartItem } from './types';

/** A line of the basket. A quantity with decimals is cut to whole units. */
export const getCartItem = (
  id: Id,
  item: BasketProduct | null,
  quantity: number | string,
  displayRank: number | null | undefined,
): CartItem => ({ id, item, quantity: Number.parseInt(String(quantity), 10), displayRank });
