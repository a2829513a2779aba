import { ToastType } from '@/config/codes/toastTypes';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppStore } from '@/state/hooks';
import { DateTime } from '@/utils/dateTime';

import { useProductCounter } from './useProductCounter';

const isBeforeToday = (date: string | null | undefined) => !!date && DateTime(date).isBefore(DateTime(), 'day');

/** A basket and the choice of snacks or beverages hold for their day. Gives what drops those of another one. */
export function useExpiration(): () => void {
  const { getState } = useAppStore();
  const { handleEmptyCart, handleSetSelectedCategoryType } = useProductCounter();
  const { showToast } = useToast();

  return () => {
    const { productCart, product } = getState();
    if (isBeforeToday(productCart.expirationDate)) {
      handleEmptyCart();
      showToast({ type: ToastType.BASKETEXPIRE });
    }
    if (isBeforeToday(product.categoryTypeExpirationDate)) handleSetSelectedCategoryType();
  };
}
