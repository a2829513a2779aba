import { useCallback, useRef, useState } from 'react';

import { OrderType } from '@/config/codes/rewardTypes';
import { useLoadForSignIn } from '@/features/orders/hooks/useLoadForSignIn';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { listedRewardOrder, sentRewardOrders } from '@/features/orders/placing/sentOrders';
import { breakdownbatchSize } from '@/features/points/history/filters';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useLoad } from '@/hooks/loading/useLoad';
import { useShownList } from '@/hooks/useSentList';
import { useAppSelector, useAppStore } from '@/state/hooks';

const query = { orderType: OrderType.REWARDS, limit: breakdownbatchSize };

/** Loads the store's reward orders page by page, and anew at every visit. */
export function useRewardHistoryPages() {
  const { getState } = useAppStore();
  const { getAllOrders, handleClearRewardHistory } = useOrder();
  const hasMore = useAppSelector(({ order }) => order.rewardOrderCount < order.rewardsHistoryTotalCount);
  const {
    isLoading,
    loadState,
    data: newest,
  } = useLoad(
    useLoadForSignIn(
      useCallback(async () => {
        handleClearRewardHistory();
        const page = await getAllOrders({ ...query, offset: 0 });
        return page && 'orders' in page ? (page.orders ?? []).map(listedRewardOrder) : !!page && [];
      }, [getAllOrders, handleClearRewardHistory]),
    ),
  );
  useShownList(sentRewardOrders, newest);

  const [isGrowing, setGrowing] = useState(false);
  // Why nothing more came: only the user asks again.
  const [stalledBy, setStalledBy] = useState<'failure' | 'emptyPage'>();
  const resume = useCallback(() => setStalledBy(undefined), []);
  useAskAgain(resume);

  const isAsking = useRef(false);
  async function loadMore() {
    if (isLoading || isAsking.current || !hasMore) return;
    // Orders, of which each may give several rows.
    const offset = getState().order.rewardOrderCount;
    isAsking.current = true;
    setGrowing(true);
    const page = await getAllOrders({ ...query, offset });
    isAsking.current = false;
    if (getState().order.rewardOrderCount === offset) setStalledBy(page ? 'emptyPage' : 'failure');
    else resume();
    setGrowing(false);
  }

  return {
    isLoading,
    /** After a page that failed there may be more rewards than those that came. */
    loadState: stalledBy === 'failure' ? { tryAgain: resume } : loadState,
    isGrowing,
    loadMore,
    canSearchOn: hasMore && !stalledBy,
    resume,
  };
}
