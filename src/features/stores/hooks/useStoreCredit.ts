import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent, useState } from 'react';

import { BillingKeys } from '@/config/byMarket/payments';
import { creditManagementAPICallTime } from '@/config/environment';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isEligibleForCreditManagement } from '@/features/session/stores/credit';
import { fetchCreditInformationData } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import { creditApiCalled } from '@/features/stores/creditApiCalled';
import { useReduxApi } from '@/hooks/useReduxApi';
import { unasked } from '@/state/calls/unasked';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** Loads the credit of the current store, and keeps it fresh while its caller is open and the store stays the same. */
export function useStoreCredit() {
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const isOn = useFeatureIsOn(growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT);
  const { isTurkey } = useLocalFeatureFlag();
  const currentStore = useAppSelector(state => state.store.currentStore);
  /** A new record for each start. */
  const [refresh, setRefresh] = useState<{ store: Partial<Store> }>();

  async function getCreditManagementData(store: Partial<Store> = getState().store.currentStore): Promise<void> {
    const payer = store.relatedStore?.find(({ typeCode }) => typeCode === BillingKeys.Payer);
    await dispatchApi(fetchCreditInformationData, { payerId: payer?.erpId ?? null });
  }

  async function triggerGetCreditManagementData(store: Store): Promise<void> {
    await getCreditManagementData(store);
    setRefresh({ store: getState().store.currentStore });
  }

  const loadAgain = useEffectEvent(() => unasked(getCreditManagementData));
  const isRefreshed = refresh?.store === currentStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each start begins a new hour.
  useEffect(() => {
    if (!isRefreshed || creditManagementAPICallTime <= 0) return;
    const timer = setInterval(loadAgain, creditManagementAPICallTime);
    return () => clearInterval(timer);
  }, [refresh, isRefreshed]);

  const isManaged = ({ afhStore }: Partial<Store>) => isEligibleForCreditManagement(isOn, afhStore, isTurkey);

  return {
    getCreditManagementData,

    /** For a store that has just become the current one. */
    loadCreditOf(store: Store): void {
      if (!isManaged(store)) return;
      creditApiCalled.set(getState());
      triggerGetCreditManagementData(store);
    },

    /** For the current store, when its record was emptied. */
    reloadCredit(): void {
      if (isManaged(getState().store.currentStore)) getCreditManagementData();
    },
  };
}
