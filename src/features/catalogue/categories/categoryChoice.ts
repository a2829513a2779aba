import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import type { Id } from '@/pricing/products/types';

export interface ChosenCategory {
  routeTypeId: Id;
  name: string;
}

export interface ChoiceSituation {
  basket: { productsCount: number; routeTypeId?: Id | null; selectedCategoryType?: string | null };
  /** Of the chosen route type, if it has one. */
  suggestedOrder?: { isAtLeastOneInBasket: boolean };
  /** The market asks before a basket of another category is given up. */
  asksBeforeSwitch: boolean;
  isFromBanner: boolean;
}

/** What the choice of a route-type category leads to. Only the last one empties the basket. */
export function outcomeOfChoice(
  chosen: ChosenCategory,
  { basket, suggestedOrder, asksBeforeSwitch, isFromBanner }: ChoiceSituation,
): 'open' | 'ask' | 'selectAndOpen' | 'fillWithSuggestedOrder' {
  if (suggestedOrder?.isAtLeastOneInBasket) return 'open';

  const selected = basket.selectedCategoryType;
  const isFilled = basket.productsCount > 0;
  if (asksBeforeSwitch && isFilled && selected && !isSameCategoryType(selected, chosen.name)) return 'ask';

  const wouldLoseBasket = isFilled && (!selected || basket.routeTypeId === chosen.routeTypeId);
  return !suggestedOrder || isFromBanner || wouldLoseBasket ? 'selectAndOpen' : 'fillWithSuggestedOrder';
}
