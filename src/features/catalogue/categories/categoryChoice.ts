import type { Id } from '@/pricing/products/types';

export interface ChosenCategory {
  routeTypeId: Id;
  name: string;
}

export interface ChoiceSituation {
  /** Whose products the basket holds. */
  basketOf: 'none' | 'chosen' | 'other';
  hasSuggestedOrder: boolean;
  /** The market asks before a basket of another category is given up. */
  asksBeforeSwitch: boolean;
  isFromBanner: boolean;
}

/** What the choice of a route-type category leads to. Only the last one empties the basket. */
export function outcomeOfChoice(situation: ChoiceSituation): 'open' | 'ask' | 'fillWithSuggestedOrder' {
  const { basketOf, hasSuggestedOrder, asksBeforeSwitch, isFromBanner } = situation;
  if (basketOf === 'other' && asksBeforeSwitch) return 'ask';
  return basketOf === 'chosen' || !hasSuggestedOrder || isFromBanner ? 'open' : 'fillWithSuggestedOrder';
}
