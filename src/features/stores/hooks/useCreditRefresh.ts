/*
 * Keeps the current store's credit fresh while the calling component is mounted. An effect loads
 * it through useStoreCredit, starts an interval once that load has resolved, and begins anew when
 * the store id, the feature or the market flag changes. With several stores it first asks
 * creditApiCalled whether a load is needed at all.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent } from 'react';

import { creditManagementAPICallTime } from '@/config/environment';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isEligibleForCreditManagement } from '@/features/session/stores/credit';
import { creditApiCalled } from '@/features/stores/creditApiCalled';
import { unasked } from '@/state/calls/unasked';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useStoreCredit } from './useStoreCredit';

/** Loads the current store's credit, and again every hour, unless a change of store has seen to that. */
export function useCreditRefresh(): void {
  const { getState } = useAppStore();
  const { getCreditManagementData } = useStoreCredit();
  const { isTurkey } = useLocalFeatureFlag();
  const isOn = useFeatureIsOn(growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT);
  const storeId = useAppSelector(currentStoreId);
  // Calls the latest getCreditManagementData without being a dependency; otherwise a new function
  // identity would restart both load and timer.
  const load = useEffectEvent(() => getCreditManagementData());

  useEffect(() => {
    const state = getState();
    const { currentStore, stores } = state.store;
    if (!storeId || !isEligibleForCreditManagement(isOn, currentStore.afhStore, isTurkey)) return;
    if (stores.length > 1 && creditApiCalled.get(state)) return;

    // Cleanup can come while the first load is pending and timer is still undefined. The flag then
    // keeps the interval from being created.
    let hasEnded = false;
    let timer: ReturnType<typeof setInterval> | undefined;
    load().then(() => {
      // An interval of zero or less would fire without pause, so it is taken as no repetition.
      if (hasEnded || creditManagementAPICallTime <= 0) return;
      timer = setInterval(() => unasked(load), creditManagementAPICallTime);
    });
    return () => {
      hasEnded = true;
      clearInterval(timer);
    };
  }, [getState, storeId, isOn, isTurkey]);
}
