import { useCallback, useEffect, useRef, useState } from 'react';

import { breakdownbatchSize } from '@/features/points/history/filters';
import { usePointsHistoryLoader } from '@/features/rewards/hooks/useReward';
import type { PointsHistoryQuery } from '@/features/rewards/pointsHistory';
import { useAppSelector, useAppStore } from '@/state/hooks';

type Status = 'first page' | 'further page' | 'failed' | 'idle';

/** Loads the current store's history, anew for each store and query, and forgets it afterwards. */
export function usePointsPages(query: PointsHistoryQuery) {
  const { getState } = useAppStore();
  const loader = usePointsHistoryLoader();
  const storeId = useAppSelector(state => state.store.currentStore.storeId ?? '');
  const entries = useAppSelector(state => state.reward.pointsBreakdown);
  const hasMore = useAppSelector(state => state.reward.pointsBreakdownCount === breakdownbatchSize);
  const [status, setStatus] = useState<Status>('first page');
  const [pagesAsked, setPagesAsked] = useState(0);
  const nextPage = useRef(() => {});

  useEffect(() => {
    let isWanted = true;
    let isBusy = false;
    async function load(page: Status, request: typeof loader.getAllPointsBreakdown, offset: number) {
      isBusy = true;
      setStatus(page);
      const hasCome = await request(storeId, { ...query, offset }, () => isWanted);
      if (!isWanted) return;
      isBusy = false;
      setStatus(hasCome ? 'idle' : 'failed');
      setPagesAsked(count => count + 1);
    }
    nextPage.current = () => {
      const { pointsBreakdown, pointsBreakdownCount } = getState().reward;
      if (!isBusy && pointsBreakdownCount === breakdownbatchSize)
        load('further page', loader.getAllPointsBreakdown, pointsBreakdown.length);
    };
    load('first page', loader.getInitialPointsBreakdown, 0);
    return () => {
      isWanted = false;
      loader.resetBreakdownPoints();
    };
  }, [loader, getState, storeId, query]);

  return { entries, hasMore, status, pagesAsked, loadMore: useCallback(() => nextPage.current(), []) };
}
