/*
 * Holds which basket part or line is waiting for the user's confirmation; null means that no
 * question is open, and the visible flags are derived from that.
 */
import { useMemo, useState } from 'react';

import type { BasketPart, LineChange } from '@/features/basket/types';

/** The two questions before something leaves the basket: a whole part of it, or one line. */
export function useBasket<Line extends object = LineChange>() {
  const [clearBasketType, setClearBasketType] = useState<BasketPart | null>(null);
  const [showRemoveProductData, setLine] = useState<Line | null>(null);
  // State setters never change, so the empty dependency list is enough and the four handlers keep
  // their identity between draws.
  const popups = useMemo(
    () => ({
      showClearAllPopup: (part: BasketPart) => setClearBasketType(part),
      hideClearAllPopup: () => setClearBasketType(null),
      showRemoveProductPopup: (line: Line) => setLine(line),
      hideRemoveProductPopup: () => setLine(null),
    }),
    [],
  );
  return {
    ...popups,
    showClearAll: clearBasketType !== null,
    clearBasketType,
    showRemoveProduct: showRemoveProductData !== null,
    showRemoveProductData,
  };
}
