import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { loadMissingParts } from '@/features/activities';
import { usePhotoTaskList } from '@/features/photoTasks/hooks/usePhotoTaskList';
import { inDisplayOrder, isListed, type SellMoreSectionEntry } from '@/features/sellMore/sections';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';

import { useActivitySellMoreData } from './useActivitySellMoreData';

/** For the tab alone: it empties the challenges, and only the tab's sections load them again. */
export function useActivitySellMore() {
  const { dispatchApi } = useReduxApi();
  const { resetActivityData, getSellMoreDisplayOrder, getSellMoreRecommendationData } = useActivitySellMoreData();
  const { isLoadingVistrelTarget, hasPhotoTasks } = usePhotoTaskList();
  const { Activities_StoreExecutionEnabled: isStoreExecutionOn } = useFeatureFlagHook();
  const [order, setOrder] = useState<SellMoreSectionEntry[]>();

  useEffect(() => {
    resetActivityData();
  }, [resetActivityData]);

  // Taken once, and after the reset: a section loads as soon as it is listed.
  useEffect(() => {
    setOrder(taken => (taken?.length ? taken : inDisplayOrder(getSellMoreDisplayOrder())));
  }, [getSellMoreDisplayOrder]);

  useFocusEffect(
    useCallback(() => {
      dispatchApi(loadMissingParts, !!isStoreExecutionOn);
    }, [dispatchApi, isStoreExecutionOn]),
  );

  const hasRecommendations = getSellMoreRecommendationData().length > 0;
  const sellMoreList = useAppSelector(
    ({ activity }) =>
      order?.filter(entry => isListed(entry, { activity, hasRecommendations, hasPhotoTasks, isStoreExecutionOn })) ??
      [],
    shallowEqual,
  );
  const isLoading = useAppSelector(
    ({ activity }) => activity.isLoading || activity.isLoadingMustHave || activity.isLoadingRacksCoolers,
  );

  return {
    sellMoreList,
    isLoading,
    isLoadingVistrelTarget,
    hasPhotoTasks,
    isEmpty: !!order && !isLoadingVistrelTarget && sellMoreList.length === 0,
  };
}
