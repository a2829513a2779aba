import { useMemo, useRef, useState } from 'react';

import { listedOrder, sentOrders } from '@/features/orders/placing/sentOrders';
import type { OrderList, OrderRecord } from '@/features/orders/types';
import { useLoad } from '@/hooks/loading/useLoad';
import { useShownList } from '@/hooks/useSentList';
import { useStableHandler } from '@/hooks/useStableHandler';
import { useAppSelector } from '@/state/hooks';

import { useOrder } from './useOrder';

const none: OrderRecord[] = [];

/** A server that refuses every token brings one silent sign-in for each request: the list must not ask for ever. */
const mostAttempts = 3;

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
  const resets = useAppSelector(({ order }) => order.resets);

  const content = JSON.stringify(list);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is the same while its content is.
  const wanted = useMemo(() => list && { query: list.query, getPage }, [content, getPage]);
  const attempts = useRef<{ of?: object; count: number }>({ count: 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reset took the pages away.
  const loadFirst = useMemo(() => {
    if (!wanted) return undefined;
    let isRepeated = false;
    return async () => {
      if (attempts.current.of !== wanted) attempts.current = { of: wanted, count: 0 };
      if (!isRepeated) attempts.current.count += 1;
      // What the user's return repeats is not bound to a sign-in.
      const isAllowed = isRepeated || attempts.current.count <= mostAttempts;
      isRepeated = true;
      const page = isAllowed && (await wanted.getPage({ ...wanted.query, offset: 0 }));
      if (page) attempts.current.count = 0;
      return !!page;
    };
  }, [wanted, resets]);
  const { isLoading, loadState } = useLoad(loadFirst);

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
