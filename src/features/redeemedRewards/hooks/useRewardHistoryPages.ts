/*
 * Feeds the reward history in the slice and tells the caller how to get more of it. The first load
 * empties the history and asks for offset 0; later loads start at the number of orders already
 * counted. What the first page brought is also handed to `useShownList`, next to the reward orders
 * sent from here.
 */
import { useCallback } from 'react';

import { OrderType } from '@/config/codes/rewardTypes';
import { useLoadForSignIn } from '@/features/orders/hooks/useLoadForSignIn';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { listedRewardOrder, sentRewardOrders } from '@/features/orders/placing/sentOrders';
import { breakdownbatchSize } from '@/features/points/history/filters';
import type { Further } from '@/hooks/loading/useFurtherPages';
import { useLoad } from '@/hooks/loading/useLoad';
import { useShownList } from '@/hooks/useSentList';
import { useAppSelector } from '@/state/hooks';

const query = { orderType: OrderType.REWARDS, limit: breakdownbatchSize };

/** Loads the store's reward orders page by page, and anew at every visit. */
export function useRewardHistoryPages() {
  const { getAllOrders, handleClearRewardHistory } = useOrder();
  // Orders, of which each may give several rows.
  const next = useAppSelector(({ order }) =>
    order.rewardOrderCount < order.rewardsHistoryTotalCount ? order.rewardOrderCount : undefined,
  );
  const loadFirst = useLoadForSignIn(
    useCallback(async () => {
      // Clearing comes before the request, so rows of an earlier visit do not stay under the new
      // first page.
      handleClearRewardHistory();
      const page = await getAllOrders({ ...query, offset: 0 });
      // No page gives false, and a page without orders gives an empty list.
      return page && 'orders' in page ? (page.orders ?? []).map(listedRewardOrder) : !!page && [];
    }, [getAllOrders, handleClearRewardHistory]),
  );
  const { isLoading, loadState, data: newest } = useLoad(loadFirst);
  useShownList(sentRewardOrders, newest);

  const further: Further = {
    list: loadFirst,
    next: isLoading ? undefined : next,
    load: offset => getAllOrders({ ...query, offset }),
  };
  return { isLoading, loadState, further };
}
