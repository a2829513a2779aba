import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useActivity } from '@/features/activities/hooks/useActivity';
import { useOrderCredit } from '@/features/orders/hooks/useOrderCredit';
import { setCurrentStore } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import { toastsAboutStore } from '@/features/stores/credit/creditToasts';
import { toasts } from '@/hooks/toasts/toasts';
import { useNotifications } from '@/hooks/useNotifications';
import { useAppStore } from '@/state/hooks';

import { useStoreCredit } from './useStoreCredit';

/** The steps of a change of store. The store changes first: every call after that goes out for the new one. */
export function useStoreChange() {
  const { dispatch, getState } = useAppStore();
  const { loadCreditOf } = useStoreCredit();
  const { handleUserActivity, getTargetExecutionData } = useActivity();
  const { getAllNotifications } = useNotifications();
  const { getOrderCredit } = useOrderCredit();
  const hasOrderCredit = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);

  function makeCurrent(store: Store): void {
    const lastStoreId = getState().store.currentStoreId;
    if (store.storeId !== lastStoreId) toasts.withdraw(toastsAboutStore);
    dispatch(setCurrentStore(store, lastStoreId));
    loadCreditOf(store);
    getTargetExecutionData(store.storeId);
  }

  return {
    /** As a choice in a list of stores does. */
    visit(store: Store): void {
      makeCurrent(store);
      handleUserActivity({ storeId: store.storeId });
    },
    /** As the choice after a sign-in does, and the one in the header. */
    logInAt(store: Store): void {
      const { storeId, afhStore } = store;
      makeCurrent(store);
      if (!afhStore) handleUserActivity({ storeId, isLogin: true });
    },
    /** What open screens loaded for the last store and would not ask for again. */
    reloadOpenScreens(): void {
      getAllNotifications();
      if (hasOrderCredit) getOrderCredit();
    },
  };
}
