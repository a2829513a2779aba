import { useCallback, useEffect } from 'react';

import { breakdownbatchSize } from '@/features/points/history/filters';
import { usePointsHistoryLoader } from '@/features/rewards/hooks/useReward';
import type { PointsHistoryQuery } from '@/features/rewards/pointsHistory';
import type { Further } from '@/hooks/loading/useFurtherPages';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppSelector } from '@/state/hooks';

/** Loads the current store's history, anew for each store and query, and forgets it afterwards. */
export function usePointsPages(query: PointsHistoryQuery) {
  const { getInitialPointsBreakdown, getAllPointsBreakdown, resetBreakdownPoints } = usePointsHistoryLoader();
  const storeId = useAppSelector(state => state.store.currentStore.storeId ?? '');
  const entries = useAppSelector(state => state.reward.pointsBreakdown);
  const next = useAppSelector(({ reward }) =>
    reward.pointsBreakdownCount === breakdownbatchSize ? reward.pointsBreakdownOffset : undefined,
  );

  const loadFirst = useCallback(
    () => getInitialPointsBreakdown(storeId, { ...query, offset: 0 }),
    [getInitialPointsBreakdown, storeId, query],
  );
  const { isLoading, loadState } = useLoad(loadFirst);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list goes with its further pages.
  useEffect(() => resetBreakdownPoints, [loadFirst, resetBreakdownPoints]);

  const further: Further = {
    list: loadFirst,
    // Until the first page is there, the slice may hold what an earlier period left.
    next: isLoading ? undefined : next,
    load: offset => getAllPointsBreakdown(storeId, { ...query, offset }),
  };
  return { entries, isLoading, loadState, further };
}
