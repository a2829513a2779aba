/*
 * Wraps the promotion actions in functions that stay the same between drawings while both
 * dispatchers do. The load goes through dispatchApi and can be awaited; the other two dispatch
 * directly.
 */
import { useMemo } from 'react';

import {
  getAllProductPromotionsAction,
  publishBanners,
  updateAllPromotionalProductsAction,
} from '@/features/catalogue/promotions/loaders';
import type { BoundPromotions } from '@/features/catalogue/types';
import { useReduxApi } from '@/hooks/useReduxApi';

/** When the rules are loaded anew, the catalogue is priced again by itself. */
export function usePromotion() {
  const { dispatch, dispatchApi } = useReduxApi();
  return useMemo(
    () => ({
      // The store is the caller's choice here, and mayReplace is handed on to the action
      // untouched.
      getAllProductPromotions: (storeId: string, mayReplace?: () => boolean) =>
        dispatchApi(getAllProductPromotionsAction, { storeId, mayReplace }),
      handleSetAllActivePromotions(...lists: Parameters<typeof publishBanners>): void {
        dispatch(publishBanners(...lists));
      },
      updateAllPromotionalProducts: (data: BoundPromotions) => dispatch(updateAllPromotionalProductsAction({ data })),
    }),
    [dispatch, dispatchApi],
  );
}
