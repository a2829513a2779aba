/*
 * Does the work of Home that belongs to no section. Some of it runs each time the screen gets the
 * focus, such as the visit report and the catalogue's look at the day. The rest runs at mount and
 * again for each store: it ends the loader, checks for a forced update and, if there is none,
 * reports the user and store to the instrumentation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent, useState } from 'react';

import { useEnv } from '@/config/build';
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { GlobalKeys } from '@/config/constants/screens';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useActivity } from '@/features/activities/hooks/useActivity';
import { CatalogueContext } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { isIPhone } from '@/platform/isIPhone';
import { links } from '@/platform/links';
import { currentStoreId } from '@/state/currentStoreId';
import { apiLoadingStop } from '@/state/global/actions';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { customData, setUserData, setUserVarsFS, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';
import { shownPopups } from '@/state/popups/shownPopups';
import { registeredUserOnAirship } from '@/state/push';
import { hasNewVersion } from '@/utils/versions';

/**
 * Started and stopped at once: the timer marks that a visit took place and measures nothing.
 */
function reportVisit(): void {
  startCustomTimer(customData.Home);
  stopCustomTimer(customData.Home);
}

/** What Home does beside its sections. True while the app has to be updated. */
export function useHomeItems() {
  const { getState } = useAppStore();
  const catalogue = useContext(CatalogueContext);
  const { dispatch } = useReduxApi();
  const { handleUserActivity } = useActivity();
  const flags = useFeatureFlagHook();
  const { isRussia } = useLocalFeatureFlag();
  const { VERSION_NAME } = useEnv();
  const storeId = useAppSelector(currentStoreId);
  const [isUpdateNeeded, setUpdateNeeded] = useState(false);

  // The callback has to keep its identity, since useFocusEffect runs again whenever it gets a new
  // one. Without useCallback each render would count as a visit.
  useFocusEffect(useCallback(reportVisit, []));
  useFocusEffect(useCallback(() => catalogue.current?.lookAtDay(), [catalogue]));
  useEffect(() => {
    const { userMobile } = getState().user;
    if (userMobile) registeredUserOnAirship(userMobile);
  }, [getState]);

  // A function rather than a value, because the set of shown popups is no state and has to be read
  // at the moment of the check.
  const hasToUpdate = () =>
    // The popup may be open already, this one or that of the start.
    !shownPopups.has(GlobalKeys.ShowingUpdateModalPopup) &&
    flags.Config_ForceAppUpdate &&
    typeof flags.Config_VersionNumber === 'string' &&
    hasNewVersion(VERSION_NAME, flags.Config_VersionNumber);

  // As an effect event it sees the latest flags and version, yet a change in them does not run it
  // again.
  const enterStore = useEffectEvent(() => {
    // Stands before the early returns, so that the loader ends even when an update is needed or no
    // store is chosen.
    dispatch(apiLoadingStop());
    if (hasToUpdate()) {
      setUpdateNeeded(true);
      // With an update due, nothing is reported for this store.
      return;
    }
    if (!storeId) return;
    // Taken straight from the state, so that a later change to the store's details does not send
    // the reports again.
    const { currentStore, storeType } = getState().store;
    if (isRussia) handleUserActivity();
    setUserData(InstrumentationKeys.UserId, currentStore.mobile);
    setUserData(InstrumentationKeys.StoreId, storeId);
    setUserData(InstrumentationKeys.StoreType, storeType);
    setUserVarsFS({ userId: currentStore.mobile, storeId, storeType });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: again for each store.
  useEffect(() => {
    enterStore();
  }, [storeId]);

  return {
    isUpdateNeeded,
    // Leaves isUpdateNeeded as it is, so it is still true when the user comes back from the store
    // page without updating.
    handleConfirmUpdatePopup(): void {
      const storePage = isIPhone() ? flags.Config_AppStoreLink : flags.Config_PlayStoreLink;
      if (typeof storePage === 'string') links.open(storePage);
    },
  };
}
