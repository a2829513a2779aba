import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useAppSelector } from '@/state/hooks';

import { useVistrelHooks } from './useVistrelHooks';

/** Loads the tasks whenever the screen gains focus, and when the store changes while it has it. */
export function usePhotoTaskList() {
  const { Targets_Vistrel: isOn } = useFeatureFlagHook();
  const { fetchedStoreExecutionList } = useVistrelHooks();
  const isLoading = useAppSelector(state => state.vistrel.isLoadingVistrelTarget);
  const hasTasks = useAppSelector(state => !!state.vistrel.targets?.tasks?.length);

  useFocusEffect(
    useCallback(() => {
      if (isOn) fetchedStoreExecutionList();
    }, [isOn, fetchedStoreExecutionList]),
  );

  return { isLoadingVistrelTarget: !!isOn && isLoading, hasPhotoTasks: !!isOn && hasTasks };
}
