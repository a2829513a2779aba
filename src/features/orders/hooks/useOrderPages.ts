import { useMemo } from 'react';

import { listedOrder, sentOrders } from '@/features/orders/placing/sentOrders';
import type { OrderList, OrderRecord } from '@/features/orders/types';
import { useFurtherPages } from '@/hooks/loading/useFurtherPages';
import { useLoad } from '@/hooks/loading/useLoad';
import { useShownList } from '@/hooks/useSentList';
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
  const offset = useAppSelector(({ order }) => (isSales ? order.salesHistoryOffset : order.orderOffset));

  const content = JSON.stringify(list);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is the same while its content is.
  const wanted = useMemo(() => list && { query: list.query, getPage }, [content, getPage]);
  const loadFirst = useMemo(
    () => wanted && (async () => Boolean(await wanted.getPage({ ...wanted.query, offset: 0 }))),
    [wanted],
  );
  const loadForSignIn = useLoadForSignIn(loadFirst);
  const { isLoading, loadState } = useLoad(loadForSignIn);

  const orders = loadState === 'loaded' ? held : none;
  useShownList(
    sentOrders,
    useMemo(() => (isSales ? undefined : orders.map(listedOrder)), [isSales, orders]),
  );

  const { isGrowing: dataLoading, onEndReached: loadMore } = useFurtherPages({
    list: loadForSignIn,
    rows: orders.length,
    next: orders.length > 0 && offset < total ? offset : undefined,
    load: from => getPage({ ...list?.query, offset: from, loadMore: true }),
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
