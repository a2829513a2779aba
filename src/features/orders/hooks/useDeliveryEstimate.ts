/*
 * Gives a screen the calls that ask for delivery dates, points and order criteria for the current
 * store. Each call reads the store's state when it runs, so the memoised functions never hold an
 * old basket or store.
 */
import { useMemo } from 'react';

import { responseStatus } from '@/config/codes/responseStatus';
import { routeTypeOf } from '@/features/basket/lines/oneOrder';
import {
  type EstimateResult,
  emptyDeliveryDatesAction,
  getDeliveryDataAction,
  getDeliveryEstimateDateAction,
} from '@/features/orders/deliveries';
import { getEstimatedPointsAction } from '@/features/orders/estimatedPoints';
import { session } from '@/features/session/session';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Id } from '@/pricing/products/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppStore } from '@/state/hooks';

/** When the basket would arrive and what it would earn. The operations change only with the store. */
export function useDeliveryEstimate() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { getState } = useAppStore();

  return useMemo(() => {
    function estimate(isBFFEnabled: boolean) {
      const state = getState();
      // A null route type becomes undefined, so the parameter counts as not given.
      const routeTypeId = routeTypeOf(state.productCart.productsData) ?? undefined;
      return dispatchApi(getDeliveryEstimateDateAction, {
        params: { storeId: currentStoreId(state), routeTypeId },
        isBFFEnabled,
      });
    }

    /** After a refusal waits for the silent sign-in that can follow, and asks once more: always the main API. */
    async function fetchEstimateDate(result: EstimateResult): Promise<EstimateResult> {
      // Other results, failures included, pass through unchanged.
      if (result !== responseStatus.UNAUTHORIZED) return result;
      await session.refusalsAnswered();
      // The state is read again after the wait, because the sign-in may have failed; then the
      // first refusal is returned. The second answer is final, even if it is another refusal.
      return getState().user.loginstatus ? estimate(false) : result;
    }

    return {
      fetchEstimateDate,
      // The flag steers just the first request, as a repeat passes false.
      getDeliveryEstimate: async (isBFFEnabled = false) => fetchEstimateDate(await estimate(isBFFEnabled)),
      getDeliveryEstimatePoints: (
        internalTotalPrice?: number | null,
        externalTotalPrice?: number | null,
        productIds?: readonly Id[],
      ) => dispatchApi(getEstimatedPointsAction, { internalTotalPrice, externalTotalPrice, productIds }),
      getDeliveryOrderCriteriaMet: () => dispatchApi(getDeliveryDataAction, { storeId: currentStoreId(getState()) }),
      emptyDeliveryDateAction: () => {
        dispatch(emptyDeliveryDatesAction());
      },
    };
  }, [dispatch, dispatchApi, getState]);
}
