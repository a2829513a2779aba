import { useCallback } from 'react';

import { selectBalance } from '@/features/rewards/bag/selectors';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** The current store's points, whole. */
export const useBalance = () => useAppSelector(selectBalance);

/** Loads the current store's points. It changes with the store and with nothing else. */
export function useBalanceLoader(): () => Promise<boolean> {
  const { dispatchApi } = useReduxApi();
  const storeId = useAppSelector(currentStoreId);
  return useCallback(() => dispatchApi(getRewardPointsAction, { storeId }), [dispatchApi, storeId]);
}

/** For a screen on which points are spent or won: asks for the balance while it is unknown, as after another store's. */
export function useKnownBalance(): void {
  const { getState } = useAppStore();
  const loadBalance = useBalanceLoader();
  useAskAgain(
    useCallback(() => {
      const state = getState();
      // The user has not asked for it, so a failure is not told.
      if (currentStoreId(state) && !state.user.userRewardPointsCalled) loadBalance();
    }, [getState, loadBalance]),
  );
}
