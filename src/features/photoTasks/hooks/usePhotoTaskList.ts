import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppSelector } from '@/state/hooks';

import { useVistrelHooks } from './useVistrelHooks';

/** Loads the tasks whenever the screen gains focus, and when the store changes while it has it. */
export function usePhotoTaskList() {
  const isOn = !!useFeatureFlagHook().Targets_Vistrel;
  const { fetchedStoreExecutionList } = useVistrelHooks();
  const isLoading = useAppSelector(state => state.vistrel.isLoadingVistrelTarget);
  const hasTasks = useAppSelector(state => !!state.vistrel.targets?.tasks?.length);
  const { loadState } = useLoad(isOn ? fetchedStoreExecutionList : undefined, { atEveryVisit: true });

  return {
    isLoadingVistrelTarget: isOn && isLoading,
    hasPhotoTasks: isOn && hasTasks,
    loadState: isOn ? loadState : 'loaded',
  };
}
