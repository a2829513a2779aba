/*
 * Keeps a draft of the gifts chosen from one offer, limits it to the free quantity and sends it to
 * the basket on confirmation.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { updateFreeProductsFromYListPromotionCartAction } from '@/features/basket/actions';
import { choiceOf, pickedUnits, picksOf, withPick } from '@/features/basket/gifts/picks';
import type { Id } from '@/pricing/products/types';
import type { YListFreeGoods } from '@/pricing/promotions/types';
import { useAppDispatch } from '@/state/hooks';

/** The picks of one visit to the drawer. They reach the basket only when confirmed. */
export function useFreebiesProductDrawer(offer: YListFreeGoods) {
  const dispatch = useAppDispatch();
  const { API_SITE_ID: siteId } = useEnv();
  // The offer is read on the first draw only; a later offer does not reset the picks.
  const [picks, setPicks] = useState(() => picksOf(offer));
  const freeBiesQuantity = pickedUnits(picks);

  return {
    freeProductsData: picks,
    freeBiesQuantity,
    isMaxLimitConsumed: freeBiesQuantity >= offer.freeProductQty,
    // Working from the last picks keeps quick presses right: with 3 free and 2 of another gift,
    // asking for 2 gives 1.
    onQuantityChange: (productId: Id, quantity: number) =>
      setPicks(last => withPick(last, productId, quantity, offer.freeProductQty)),
    onConfirmClick() {
      dispatch(updateFreeProductsFromYListPromotionCartAction({ siteId, selectedFreeProducts: choiceOf(picks) }));
    },
  };
}
