/*
 * Runs the basket's background loads from three effects. A new store object brings suggestions,
 * delivery estimate and rewards; a return to the screen brings the rewards again; the credit
 * follows its own flag and the presence of a store. The first two go through waitFor and so count
 * in the returned flag.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent, useRef } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { useDeliveryEstimate } from '@/features/orders/hooks/useDeliveryEstimate';
import { useOrderCredit } from '@/features/orders/hooks/useOrderCredit';
import { useWaiting } from '@/hooks/timing/useWaiting';
import { atMost } from '@/state/calls/atMost';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';

/** Loads what the checks and the totals need. The basket works without any of it. Gives whether it is loading. */
export function useBasketLoading(isFocused: boolean, hasDeliveryMinimum: boolean): boolean {
  const { getState } = useAppStore();
  const store = useAppSelector(state => state.store.currentStore);
  const { getSuggestedSKUs, getRewardProducts } = useProduct();
  const { getDeliveryEstimate } = useDeliveryEstimate();
  const { getOrderCredit } = useOrderCredit();
  const hasRewards = useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT);
  const hasCredit = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);
  const { isWaiting, waitFor } = useWaiting();
  // Set once the first load has ended, so that the focus effect doesn't ask for the rewards while
  // that load is still fetching them.
  const hasLoaded = useRef(false);

  const load = useEffectEvent(async (permission: string | undefined) => {
    // An empty list of dates counts as none. The state is read at the call, so an estimate that is
    // already there isn't fetched again.
    const needsEstimate = hasDeliveryMinimum && !getState().order.estimatedDeliveryDates?.length;
    startCustomTimer(customData.Basket_API);
    // One failed request neither rejects the whole nor cuts short the wait for the others, and an
    // entry that is false settles at once.
    await waitFor(
      atMost(
        Promise.allSettled([
          !isBrowseOnly(permission) && getSuggestedSKUs(),
          needsEstimate && getDeliveryEstimate(true),
          hasRewards && getRewardProducts(),
        ]),
      ),
    );
    stopCustomTimer(customData.Basket_API);
    hasLoaded.current = true;
  });
  useEffect(() => {
    // A sign-out leaves a store without an id.
    if (store.storeId) load(store.permissions);
  }, [store]);

  // As an effect event it sees the current flag, yet a change of the flag alone starts no reload.
  const reloadRewards = useEffectEvent(() => hasRewards && hasLoaded.current && waitFor(atMost(getRewardProducts())));
  useEffect(() => {
    if (isFocused) reloadRewards();
  }, [isFocused]);

  const hasStore = Boolean(store.storeId);
  // Not handed to waitFor, so this load leaves isWaiting as it is.
  useEffect(() => {
    if (hasCredit && hasStore) getOrderCredit();
  }, [hasCredit, hasStore, getOrderCredit]);

  return isWaiting;
}
