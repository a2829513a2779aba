import { useCallback, useEffect, useRef, useState } from 'react';

import { breakdownbatchSize } from '@/features/points/history/filters';
import { usePointsHistoryLoader } from '@/features/rewards/hooks/useReward';
import type { PointsHistoryQuery } from '@/features/rewards/pointsHistory';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** Loads the current store's history, anew for each store and query, and forgets it afterwards. */
export function usePointsPages(query: PointsHistoryQuery) {
  const { getState } = useAppStore();
  const { getInitialPointsBreakdown, getAllPointsBreakdown, resetBreakdownPoints } = usePointsHistoryLoader();
  const storeId = useAppSelector(state => state.store.currentStore.storeId ?? '');
  const entries = useAppSelector(state => state.reward.pointsBreakdown);
  const hasMore = useAppSelector(state => state.reward.pointsBreakdownCount === breakdownbatchSize);
  const [furtherPage, setFurtherPage] = useState<'loading' | 'failed'>();
  const [pagesAsked, setPagesAsked] = useState(0);

  const loadFirst = useCallback(
    () => getInitialPointsBreakdown(storeId, { ...query, offset: 0 }),
    [getInitialPointsBreakdown, storeId, query],
  );
  const { isLoading, loadState } = useLoad(loadFirst);

  /** The list that a further page is on its way for. */
  const growing = useRef<object>(undefined);
  const loadMore = useCallback(async () => {
    const { pointsBreakdown, pointsBreakdownCount } = getState().reward;
    if (growing.current === loadFirst || pointsBreakdownCount !== breakdownbatchSize) return;
    growing.current = loadFirst;
    setFurtherPage('loading');
    const hasCome = await getAllPointsBreakdown(storeId, { ...query, offset: pointsBreakdown.length });
    if (growing.current !== loadFirst) return;
    growing.current = undefined;
    setFurtherPage(hasCome ? undefined : 'failed');
    setPagesAsked(count => count + 1);
  }, [getState, loadFirst, getAllPointsBreakdown, storeId, query]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list goes with its further pages.
  useEffect(
    () => () => {
      growing.current = undefined;
      setFurtherPage(undefined);
      resetBreakdownPoints();
    },
    [loadFirst, resetBreakdownPoints],
  );
  // A further page that failed may be asked for again.
  useAskAgain(useCallback(() => setFurtherPage(page => (page === 'failed' ? undefined : page)), []));

  return {
    entries,
    hasMore,
    isLoading,
    loadState,
    isGrowing: furtherPage === 'loading',
    hasFailed: furtherPage === 'failed',
    pagesAsked,
    loadMore,
  };
}
