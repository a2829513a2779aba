import { useMemo, useState } from 'react';

import { listedOrder, sentOrders } from '@/features/orders/placing/sentOrders';
import type { OrderList, OrderRecord } from '@/features/orders/types';
import { useLoad } from '@/hooks/loading/useLoad';
import { useShownList } from '@/hooks/useSentList';
import { useStableHandler } from '@/hooks/useStableHandler';
import { useAppSelector } from '@/state/hooks';

import { useLoadForSignIn } from './useLoadForSignIn';
import { useOrder } from './useOrder';

const none: OrderRecord[] = [];

/**
 * The pages of a list of orders. The first one is loaded whenever the record's content changes, for another store, and
 * after a sign-in has emptied the slice; until it is there the list has no rows, since the slice may hold anyone's.
 * Lists share the slice, so one that may be covered by another passes nothing while it is out of view.
 */
export function useOrderPages(list: OrderList | undefined) {
  const { getAllOrders, getSalesHistoryOrders } = useOrder();
  const isSales = list?.source === 'salesHistory';
  const getPage = isSales ? getSalesHistoryOrders : getAllOrders;
  const held = useAppSelector(({ order }) => (isSales ? order.salesHistory : order.allOrders));
  const total = useAppSelector(({ order }) => (isSales ? order.salesHistoryBatchCount : order.orderBatchCount));

  const content = JSON.stringify(list);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is the same while its content is.
  const wanted = useMemo(() => list && { query: list.query, getPage }, [content, getPage]);
  const loadFirst = useMemo(
    () => wanted && (async () => Boolean(await wanted.getPage({ ...wanted.query, offset: 0 }))),
    [wanted],
  );
  const { isLoading, loadState } = useLoad(useLoadForSignIn(loadFirst));

  const [growing, setGrowing] = useState<object>();
  const orders = loadState === 'loaded' ? held : none;
  const dataLoading = !!wanted && growing === wanted;
  useShownList(
    sentOrders,
    useMemo(() => (isSales ? undefined : orders.map(listedOrder)), [isSales, orders]),
  );

  /** For the end of the list. After a page that failed, it asks for the same one again. */
  const loadMore = useStableHandler(async () => {
    if (!wanted || dataLoading || orders.length === 0 || orders.length >= total) return;
    setGrowing(wanted);
    await getPage({ ...wanted.query, offset: orders.length, loadMore: true });
    setGrowing(current => (current === wanted ? undefined : current));
  });

  return {
    orders,
    orderCount: orders === none ? 0 : total,
    isLoading,
    loadState,
    dataLoading,
    loadMore,
  };
}
