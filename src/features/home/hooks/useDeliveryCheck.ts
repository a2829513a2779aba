/*
 * Tells whether the delivery banner is due, from the dates in the state or, where there are none,
 * from one request per store. The outcome is kept along with the id of its store, so it outlives
 * the emptying of the dates but does not count for another store.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useState } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useDeliveryEstimate } from '@/features/orders/hooks/useDeliveryEstimate';
import type { DeliveryDateEntry } from '@/features/orders/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { checkDeliveryBannerVisibility, getEligibleDeliveryDate } from '@/utils/dates';

/**
 * Undefined means that nothing is known, which callers must keep apart from false, a delivery that
 * is known to be far.
 */
function isNear(deliveries: readonly DeliveryDateEntry[] | undefined): boolean | undefined {
  if (!deliveries?.length) return undefined;
  const next = getEligibleDeliveryDate(deliveries);
  return checkDeliveryBannerVisibility(next?.orderCutOffTime, next?.leadTime);
}

/** Whether the last hour to order for the next delivery is near. Asks once for each store whose dates are not held. */
export function useDeliveryCheck(isWanted: boolean) {
  const { getDeliveryEstimate } = useDeliveryEstimate();
  const storeId = useAppSelector(currentStoreId);
  const dates = useAppSelector(state => state.order.estimatedDeliveryDates);
  const isOffered = useFeatureIsOn(growthBookFeatureFlags.DELIVERY_ESTIMATE_BFF_ENABLED);
  const { isNotRequiredDeliveryDate } = useLocalFeatureFlag();
  const [result, setResult] = useState<{ storeId: string; isDeliveryNear?: boolean }>();

  // After a change of store the old result no longer matches and is ignored from that very render
  // on, without a reset.
  const known = result?.storeId === storeId ? result : undefined;
  const applies = isWanted && isOffered && !isNotRequiredDeliveryDate;
  // A kept result ends the check. If the dates of store 1 are emptied after they were read, no new
  // request goes out.
  const isChecking = applies && !dates?.length && !known;

  // The basket empties the dates, and so does every silent sign-in: what they said is kept for the store.
  useEffect(() => {
    if (dates?.length) setResult({ storeId, isDeliveryNear: isNear(dates) });
  }, [dates, storeId]);

  useEffect(() => {
    if (!isChecking) return;
    let isCurrent = true;
    getDeliveryEstimate(true).then(listed => {
      // An answer that is no list is stored as well, with nothing known of the delivery. Otherwise
      // the check would never end.
      if (isCurrent) setResult({ storeId, isDeliveryNear: Array.isArray(listed) ? isNear(listed) : undefined });
    });
    // Runs when the store changes or the check ends, so a late answer can't overwrite the result
    // of the store that followed.
    return () => {
      isCurrent = false;
    };
  }, [getDeliveryEstimate, isChecking, storeId]);

  // Dates now in the state go before the kept result, which fills in only when they are empty.
  return { isChecking, isDeliveryNear: applies ? (isNear(dates) ?? known?.isDeliveryNear) : undefined };
}
