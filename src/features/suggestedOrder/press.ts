import type { SuggestedOrderLine } from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id } from '@/pricing/products/types';
import { sortByRank } from '@/utils/lists';

import type { CategorySuggestedOrder } from './byRouteType';

export interface Press {
  isBeverage?: boolean;
  suggestedOrder?: CategorySuggestedOrder;
  /** The category comes from the sheet that lists them. */
  isPicked?: boolean;
  /** The user has agreed to give up the basket of the other category. */
  newOrder?: boolean;
}

export interface Situation {
  market: { isTurkey: boolean; isMexico: boolean; usesRouteTypes: boolean; categoryCount: number };
  basket: {
    cartType?: string;
    productsCount: number;
    isSoProductsAlreadyInBasket: boolean;
    /** Of its first line. */
    routeTypeId?: Id | null;
    selectedRouteTypeId?: Id | null;
  };
  lines: readonly SuggestedOrderLine[];
}

export type PressOutcome =
  | { kind: 'nothing' | 'sayNone' | 'askOtherCategory' | 'pickCategory' | 'openBasket' }
  | { kind: 'add' | 'replace' | 'askRepeat'; lines: SuggestedOrderLine[]; cartType: string }
  | { kind: 'fillCategory' | 'askSwitch'; suggestedOrder: CategorySuggestedOrder };

/** Both are known, and they differ. */
export const isOtherCategory = (basketType: string | null | undefined, addedType: string | null | undefined) =>
  !!basketType && !!addedType && !isSameCategoryType(basketType, addedType);

function ofCategory(suggestedOrder: CategorySuggestedOrder, { basket }: Situation): PressOutcome {
  if (suggestedOrder.isAtLeastOneInBasket) return { kind: 'openBasket' };
  // A product can be added without a choice of category, and two routes can't deliver one order.
  const routes = [basket.selectedRouteTypeId, basket.routeTypeId];
  const isOther = routes.some(route => !!route && route !== suggestedOrder.category.routeTypeId);
  const isSwitch = isOther && basket.productsCount > 0;
  return { kind: isSwitch ? 'askSwitch' : 'fillCategory', suggestedOrder };
}

/** What a press on a banner of the suggested order, or on the express card, leads to. */
export function outcomeOfPress(press: Press, situation: Situation): PressOutcome {
  const { market, basket } = situation;
  if (market.usesRouteTypes && press.suggestedOrder?.order.items.length) {
    const hasChoice = !market.isMexico && market.categoryCount > 1 && !press.isPicked;
    return hasChoice ? { kind: 'pickCategory' } : ofCategory(press.suggestedOrder, situation);
  }

  const cartType = press.isBeverage ? ProductsType.BEVERAGES : ProductsType.SNACKS;
  const ranked = sortByRank(situation.lines);
  if (!market.isTurkey) {
    if (ranked.length === 0) return { kind: 'nothing' };
    return { kind: basket.isSoProductsAlreadyInBasket ? 'askRepeat' : 'add', lines: ranked, cartType };
  }

  const lines = ranked.filter(({ product }) => isSameCategoryType(product.categoryType, cartType));
  if (lines.length === 0) return { kind: 'sayNone' };
  if (press.newOrder) return { kind: 'replace', lines, cartType };
  return isOtherCategory(basket.cartType, cartType) ? { kind: 'askOtherCategory' } : { kind: 'add', lines, cartType };
}
