import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useState } from 'react';

import { growthBookFeatureFlags } from '@/config/experiments';
import { useLocalFeatureFlag } from '@/config/featureFlags';
import { getDeliveryDates } from '@/features/home/deliveryDates';
import type { DeliveryDateEntry } from '@/features/orders/types';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { checkDeliveryBannerVisibility, getEligibleDeliveryDate } from '@/utils/dates';

function isNear(deliveries: readonly DeliveryDateEntry[]): boolean | undefined {
  if (deliveries.length === 0) return undefined;
  const next = getEligibleDeliveryDate(deliveries);
  return checkDeliveryBannerVisibility(next?.orderCutOffTime, next?.leadTime);
}

/** Finds out, once for each store, whether the last hour to order for the next delivery is near. */
export function useDeliveryCheck(isWanted: boolean) {
  const { dispatchApi } = useReduxApi();
  const storeId = useAppSelector(currentStoreId);
  const hasDates = useAppSelector(state => !!state.order.estimatedDeliveryDates?.length);
  const isOffered = useFeatureIsOn(growthBookFeatureFlags.DELIVERY_ESTIMATE_BFF_ENABLED);
  const { isNotRequiredDeliveryDate } = useLocalFeatureFlag();
  const [result, setResult] = useState<{ storeId: string; isDeliveryNear?: boolean }>();

  const known = result?.storeId === storeId ? result : undefined;
  const isChecking = isWanted && isOffered && !isNotRequiredDeliveryDate && !hasDates && !known;

  useEffect(() => {
    if (!isChecking) return;
    let isCurrent = true;
    dispatchApi(getDeliveryDates).then(deliveries => {
      if (isCurrent) setResult({ storeId, isDeliveryNear: isNear(deliveries) });
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatchApi, isChecking, storeId]);

  return { isChecking, isDeliveryNear: known?.isDeliveryNear };
}
