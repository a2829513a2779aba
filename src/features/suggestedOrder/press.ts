/*
 * Decides what a press should lead to, without carrying it out. In a market that uses route types,
 * a press that brings an order with items is settled from that order alone; every other press
 * falls through to the ranked suggested lines. The caller reads the outcome's kind, and takes the
 * lines or the order from the same object.
 */
import type { SuggestedOrderLine } from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { ProductsType } from '@/pricing/basket/warehouses';
import { sortByRank } from '@/utils/lists';

import type { CategorySuggestedOrder } from './byRouteType';

export interface Press {
  isBeverage?: boolean;
  suggestedOrder?: CategorySuggestedOrder;
  /** The category comes from the sheet that lists them. */
  isPicked?: boolean;
}

export interface Situation {
  market: { isTurkey: boolean; isMexico: boolean; usesRouteTypes: boolean; categoryCount: number };
  lines: readonly SuggestedOrderLine[];
}

type PressOutcome =
  | { kind: 'nothing' | 'sayNone' | 'pickCategory' | 'openBasket' }
  | { kind: 'add'; lines: SuggestedOrderLine[] }
  | { kind: 'fillCategory'; suggestedOrder: CategorySuggestedOrder };

/** What a press on a banner of the suggested order, or on the express card, leads to. */
export function outcomeOfPress(press: Press, { market, lines }: Situation): PressOutcome {
  const { suggestedOrder } = press;
  if (market.usesRouteTypes && suggestedOrder?.order.items.length) {
    // With 3 categories, a press from outside the sheet must pick one first; isPicked keeps a
    // press from the sheet from being asked again.
    if (!market.isMexico && market.categoryCount > 1 && !press.isPicked) return { kind: 'pickCategory' };
    return suggestedOrder.isAtLeastOneInBasket ? { kind: 'openBasket' } : { kind: 'fillCategory', suggestedOrder };
  }

  const ranked = sortByRank(lines);
  if (!market.isTurkey) return ranked.length > 0 ? { kind: 'add', lines: ranked } : { kind: 'nothing' };
  const type = press.isBeverage ? ProductsType.BEVERAGES : ProductsType.SNACKS;
  const ofType = ranked.filter(({ product }) => isSameCategoryType(product.categoryType, type));
  // Lines of the other type alone end in sayNone, not in nothing.
  return ofType.length > 0 ? { kind: 'add', lines: ofType } : { kind: 'sayNone' };
}
