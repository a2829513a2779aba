/*
 * Watches three notices in the basket's state and turns each into a toast. Every notice pairs a
 * toast type with the test that it is due and the action that hides it, and one hook runs them all
 * the same way.
 */
import { useEffect, useEffectEvent } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import {
  hideAllPromotionToastAction,
  hideFreeProductToastAction,
  hidePromotionToastAction,
} from '@/features/basket/actions';
import type { BasketNotices } from '@/features/basket/types';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

const allProducts = {
  type: ToastType.ALL_PRODUCTS_PROMOTION_BANNER,
  isDue: (notices: BasketNotices) => notices.allProductsPromotion?.showPromotionToast,
  hide: hideAllPromotionToastAction,
};
const higherTier = {
  type: ToastType.LAYEREDPROMOTION,
  isDue: (notices: BasketNotices) => notices.layeredPromotion?.showPromotionToast,
  hide: hidePromotionToastAction,
};
const freeGoods = {
  type: ToastType.PROMOTIONTOAST,
  isDue: (notices: BasketNotices) => notices.showFreeProductToast,
  hide: hideFreeProductToastAction,
};

function useNotice(notice: typeof allProducts | typeof higherTier | typeof freeGoods) {
  const dispatch = useAppDispatch();
  const { showToast } = useToast();
  // Only the flag is selected, so other basket changes do not draw the owner again.
  const isDue = useAppSelector(state => notice.isDue(state.productCart.config));
  // An effect event sees the latest toast function without being a dependency, so a new one does
  // not repeat the toast.
  const announce = useEffectEvent(() => {
    showToast({ type: notice.type });
    dispatch(notice.hide());
  });
  // Runs when the flag changes; while it stays true nothing is shown again.
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);
}

/** One toast for each promotion that the basket reaches, on whatever screen. The app runs it once. */
export function usePromotionToasts(): void {
  useNotice(allProducts);
  useNotice(higherTier);
  useNotice(freeGoods);
}
