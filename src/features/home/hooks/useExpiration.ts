/*
 * Empties a basket and a category choice left from an earlier day, once, when the component
 * mounts. An app that stays open past midnight is not looked at again until the next mount.
 */
import { useEffect, useEffectEvent } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppStore } from '@/state/hooks';
import { DateTime } from '@/utils/dateTime';

/**
 * Compares calendar days, not hours. A missing date never counts as lapsed.
 */
const isBeforeToday = (date: string | null | undefined) => !!date && DateTime(date).isBefore(DateTime(), 'day');

/** A basket and the choice of snacks or beverages hold for their day. */
export function useExpiration(): void {
  const { getState } = useAppStore();
  const { handleEmptyCart, handleSetSelectedCategoryType } = useProductCounter();
  const { showToast } = useToast();

  // Reads the state at the moment it runs, so the hook does not render again when the basket
  // changes.
  const handleExpiration = useEffectEvent(() => {
    const { productCart, product } = getState();
    if (isBeforeToday(productCart.expirationDate)) {
      handleEmptyCart();
      showToast({ type: ToastType.BASKETEXPIRE });
    }
    if (isBeforeToday(product.categoryTypeExpirationDate)) handleSetSelectedCategoryType();
  });
  useEffect(() => handleExpiration(), []);
}
