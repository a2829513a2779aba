import { getStoreExecutionTargetData } from '@/features/activities/targets/storeExecution';
import { logUserActivityAction } from '@/features/session/stores/points';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppStore } from '@/state/hooks';

/** What is due when a store becomes the current one. */
export function useActivity() {
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const { Activities_StoreExecutionEnabled } = useFeatureFlagHook();

  return {
    /** Reports a log-in for the store, the current one unless another is named. */
    async handleUserActivity(options: { storeId?: string; isLogin?: boolean } = {}): Promise<void> {
      const storeId = options.storeId || currentStoreId(getState());
      if (!storeId) return;
      await dispatchApi(logUserActivityAction, {
        storeId,
        activityType: 'login',
        ...(options.isLogin && { isLogin: true }),
      });
    },
    /** After the store has become the current one: an answer for another is dropped. */
    getTargetExecutionData(storeId: string | undefined): void {
      if (Activities_StoreExecutionEnabled && storeId) dispatchApi(getStoreExecutionTargetData, { storeId });
    },
  };
}
