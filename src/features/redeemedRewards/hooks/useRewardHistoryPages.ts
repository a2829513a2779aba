import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { OrderType } from '@/config/codes/rewardTypes';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { breakdownbatchSize } from '@/features/points/history/filters';
import { useAppSelector, useAppStore } from '@/state/hooks';

const query = { orderType: OrderType.REWARDS, limit: breakdownbatchSize };

/** Loads the store's reward orders page by page, and anew at every visit. */
export function useRewardHistoryPages() {
  const { getState } = useAppStore();
  const { getAllOrders, handleClearRewardHistory } = useOrder();
  const hasMore = useAppSelector(({ order }) => order.rewardOrderCount < order.rewardsHistoryTotalCount);
  const [loading, setLoading] = useState<'first' | 'next' | undefined>('first');
  // The last page failed or was empty: only the user asks again.
  const [isStalled, setStalled] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    setLoading('first');
    handleClearRewardHistory();
    getAllOrders({ ...query, offset: 0 }).then(() => {
      // On iOS a window that closes while it still opens stays for ever.
      setTimeout(() => isCurrent && setLoading(undefined), Platform.OS === 'ios' ? 1000 : 0);
    });
    return () => {
      isCurrent = false;
    };
  }, [getAllOrders, handleClearRewardHistory]);

  const isAsking = useRef(false);
  async function loadMore() {
    if (loading || isAsking.current || !hasMore) return;
    // Orders, of which each may give several rows.
    const offset = getState().order.rewardOrderCount;
    isAsking.current = true;
    setLoading('next');
    await getAllOrders({ ...query, offset });
    isAsking.current = false;
    setStalled(getState().order.rewardOrderCount === offset);
    setLoading(undefined);
  }

  return { loading, loadMore, canSearchOn: hasMore && !isStalled, resume: () => setStalled(false) };
}
