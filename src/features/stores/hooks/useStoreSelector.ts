import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { DefaultNoOfStores } from '@/config/appConstants';
import type { RouteName } from '@/config/routeParameters';
import { views } from '@/config/views';
import { useActivity } from '@/features/activities/hooks/useActivity';
import { useAuth } from '@/features/session/hooks/useAuth';
import { setCurrentStore } from '@/features/session/stores';
import type { Store } from '@/features/session/types';
import { areAllRefused } from '@/features/stores/enrolment';
import { useFeatureFlagHook } from '@/hooks/useFeatureFlagHook';
import { useGlobal } from '@/hooks/useGlobal';
import { useNavigate } from '@/hooks/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { recorder } from '@/platform/recorder';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { StorageService } from '@/state/StorageService';

import { useStoreCredit } from './useStoreCredit';
import { useStoreSearch } from './useStoreSearch';

/** An iPhone opens nothing while the last window is still leaving. */
const later = (milliseconds: number, action: () => void) =>
  setTimeout(action, Platform.OS === 'ios' ? milliseconds : 0);

/** The choice of the store to work for, after signing in. */
export function useStoreSelector(redirectedFrom: RouteName | undefined, isShowJiraValidationWarning: boolean) {
  const allStores = useAppSelector(state => state.store.allStores);
  const { search, clearSearch } = useStoreSearch(allStores);
  const startWork = useStartWork(redirectedFrom);

  const [selectedStore, setSelectedStore] = useState<Store>();
  /** What closing the sheet goes back to. */
  const [lastSelection, setLastSelection] = useState<Store>();
  const [confirmedStore, setConfirmedStore] = useState<Store>();
  const [showStoreDropDown, setShowStoreDropDown] = useState(false);

  useEffect(() => recorder.event('store_selection_change', { selectedStore: selectedStore ?? {} }), [selectedStore]);

  const closeSheet = () => {
    setShowStoreDropDown(false);
    clearSearch();
  };

  return {
    ...search,
    ...useEnrolmentPopup(isShowJiraValidationWarning && areAllRefused(allStores), () => setShowStoreDropDown(false)),
    allStores,
    /** What the card shows: a store that was confirmed in the sheet, else the first ones. */
    storeData: confirmedStore ? [confirmedStore] : allStores.slice(0, DefaultNoOfStores),
    selectedStore,
    handleSelectedStore: (id: string) => setSelectedStore(allStores.find(({ storeId }) => storeId === id)),
    getSelectedStore: (id: string) => selectedStore?.storeId === id,

    showStoreDropDown,
    handleViewAllStores(): void {
      setLastSelection(selectedStore);
      setShowStoreDropDown(!showStoreDropDown);
    },
    onStorePopupClose(): void {
      setSelectedStore(lastSelection);
      closeSheet();
    },
    handleConfirmStore(): void {
      setConfirmedStore(selectedStore);
      closeSheet();
    },
    onClearAll(): void {
      setSelectedStore(undefined);
      setLastSelection(undefined);
      setConfirmedStore(undefined);
      clearSearch();
    },

    checkRedirection: () => selectedStore && startWork(selectedStore),
  };
}

/** Makes the chosen store the current one and leads on. */
function useStartWork(redirectedFrom: RouteName | undefined) {
  const { getState } = useAppStore();
  const { dispatch } = useReduxApi();
  const { handleUserActivity, getTargetExecutionData } = useActivity();
  const { loadCreditOf } = useStoreCredit();
  const { RedirectToView, ResetToInitial } = useNavigate();

  return (store: Store): void => {
    const { storeId, afhStore } = store;
    // First of all, because the next screen loads for the current store.
    dispatch(setCurrentStore(store, getState().store.currentStoreId));
    loadCreditOf(store);
    if (!afhStore) handleUserActivity({ storeId, isLogin: true });
    getTargetExecutionData(storeId);

    StorageService.setLocalItem('storeSelector', false);
    if (redirectedFrom === views.registration) RedirectToView(views.OnBoarding, { isDisableBackButton: false });
    else ResetToInitial(views.MainTab);
  };
}

/** Tells why a store can't be chosen yet. When that goes for all of them, there is nothing to do but to sign out. */
export function useEnrolmentPopup(allStoreJiraValidationFailed: boolean, closeSheet: () => void) {
  const { handleOpenUrl } = useGlobal();
  const { handleLogOut } = useAuth();
  const { Registration_JiraValidation: address } = useFeatureFlagHook();
  const [showVerificationPopup, setShowVerificationPopup] = useState(false);
  const [issueLink, setIssueLink] = useState<string | null>();

  return {
    allStoreJiraValidationFailed,
    showVerificationPopup,
    handleCheckStatusPress(store: Store): void {
      setIssueLink(store.issueLink);
      if (Platform.OS === 'ios') closeSheet();
      later(400, () => setShowVerificationPopup(true));
    },
    handleJiraCheckStatus(): void {
      const general = typeof address === 'string' ? address : null;
      handleOpenUrl(allStoreJiraValidationFailed ? general : issueLink, general);
    },
    closeVerificationModal(): void {
      setShowVerificationPopup(false);
      if (allStoreJiraValidationFailed) later(500, handleLogOut);
    },
  };
}
