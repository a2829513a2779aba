/*
 * Drives the sell-more tab: it empties the challenge data, fixes the order of the sections, loads
 * the parts they need and reports one combined load state. The order starts out undefined and is
 * set by an effect, and until then nothing is loaded and the state is pending. Once it is there,
 * the loader reads the store to find out which parts are missing. The list of sections is then
 * filtered from the order as answers, flags and photo tasks change.
 */
import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { useMissingContent } from '@/content/useMissingContent';
import { usePhotoTaskList } from '@/features/photoTasks/hooks/usePhotoTaskList';
import { inDisplayOrder, isListed, missingParts, type SellMoreSectionEntry } from '@/features/sellMore/sections';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { allOf } from '@/hooks/loading/loadState';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useActivitySellMoreData } from './useActivitySellMoreData';

/** Loads the challenges that the sections need, and the photo targets where nobody has: Home may not have come so far.
 * Returns what repeats those that failed. */
function useChallenges(order: readonly SellMoreSectionEntry[] | undefined, isStoreExecutionOn: boolean) {
  const { getState } = useAppStore();
  const { resetActivityData, getFirstPositionPerfectStore, getMustHaveProduct, getAvailabilityData, getPhotoTargets } =
    useActivitySellMoreData();

  // Effects run in the order in which they are declared, so the data is emptied before any effect
  // of useAskAgain, and before the order is set below. It runs again whenever the reset function
  // changes, which happens with the store.
  useEffect(() => {
    resetActivityData();
  }, [resetActivityData]);

  return useAskAgain(
    useCallback(async () => {
      if (!order) return;
      // Read at the time of the call and not through a selector, so a repeat sees the current data
      // and asks only for what is missing then.
      const { activity } = getState();
      const loaders = {
        firstPositionData: getFirstPositionPerfectStore,
        mustHaveProducts: getMustHaveProduct,
        racksAndCoolersData: getAvailabilityData,
      };
      const loads = missingParts(order, activity).map(part => loaders[part]());
      // A load that has never been tried counts as failed, which makes the photo targets load the
      // first time as well.
      const { targetsLoad = { hasFailed: true } } = activity;
      if (isStoreExecutionOn && targetsLoad.hasFailed) loads.push(getPhotoTargets());
      // The loads run side by side. One false makes the whole attempt false, and with nothing to
      // load it is true.
      return !(await Promise.all(loads)).includes(false);
    }, [
      order,
      isStoreExecutionOn,
      getState,
      getFirstPositionPerfectStore,
      getMustHaveProduct,
      getAvailabilityData,
      getPhotoTargets,
    ]),
  );
}

/** For the tab alone, which empties the challenges and loads them. */
export function useActivitySellMore() {
  const { getSellMoreDisplayOrder, getSellMoreRecommendationData } = useActivitySellMoreData();
  const { isLoadingVistrelTarget, hasPhotoTasks, loadState: photoTasks } = usePhotoTaskList();
  const isStoreExecutionOn = !!useFeatureFlagHook().Activities_StoreExecutionEnabled;
  const [order, setOrder] = useState<SellMoreSectionEntry[]>();
  const content = useMissingContent();
  const tryAgain = useChallenges(order, isStoreExecutionOn);

  // Taken once.
  useEffect(() => {
    // An order with entries stays for good, so later content does not rearrange the tab. An empty
    // one gives way to the next, because the content may not have arrived yet.
    setOrder(taken => (taken?.length ? taken : inDisplayOrder(getSellMoreDisplayOrder())));
  }, [getSellMoreDisplayOrder]);

  const hasRecommendations = getSellMoreRecommendationData().length > 0;
  // The filter builds a new array on each run. shallowEqual compares the entries instead, so the
  // tab renders again only when a section comes, goes or moves.
  const sellMoreList = useAppSelector(
    ({ activity }) =>
      order?.filter(entry => isListed(entry, { activity, hasRecommendations, hasPhotoTasks, isStoreExecutionOn })) ??
      [],
    shallowEqual,
  );
  const isLoading = useAppSelector(
    ({ activity }) => activity.isLoading || activity.isLoadingMustHave || activity.isLoadingRacksCoolers,
  );
  // Failed photo targets count only while the flag is on, the same condition under which they are
  // loaded.
  const hasFailed = useAppSelector(
    ({ activity }) =>
      Object.values(activity.loads).includes('failed') || (isStoreExecutionOn && !!activity.targetsLoad?.hasFailed),
  );

  return {
    sellMoreList,
    isLoading,
    isLoadingVistrelTarget,
    hasPhotoTasks,
    loadState: allOf(order ? 'loaded' : 'pending', content, photoTasks, hasFailed ? { tryAgain } : 'loaded'),
  };
}
