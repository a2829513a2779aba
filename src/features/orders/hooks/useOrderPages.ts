import { useEffect, useMemo, useRef, useState } from 'react';

import type { OrderList, OrderRecord } from '@/features/orders/types';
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
  const edition = useMemo(() => wanted && { wanted, resets }, [wanted, resets]);

  const [first, setFirst] = useState<{ of: object; isLoaded: boolean }>();
  const [growing, setGrowing] = useState<object>();
  const attempts = useRef(new WeakMap<object, number>());

  useEffect(() => {
    if (!edition) return;
    const { wanted: asked } = edition;
    const attempt = (attempts.current.get(asked) ?? 0) + 1;
    attempts.current.set(asked, attempt);
    let isCurrent = true;
    const page = attempt > mostAttempts ? Promise.resolve(null) : asked.getPage({ ...asked.query, offset: 0 });
    page.then(loaded => {
      if (loaded) attempts.current.delete(asked);
      if (isCurrent) setFirst({ of: edition, isLoaded: !!loaded });
    });
    return () => {
      isCurrent = false;
    };
  }, [edition]);

  const isAnswered = !!edition && first?.of === edition;
  const orders = isAnswered && first.isLoaded ? held : none;
  const dataLoading = !!edition && growing === edition;

  /** For the end of the list. After a page that failed, it asks for the same one again. */
  const loadMore = useStableHandler(async () => {
    if (!edition || dataLoading || orders.length === 0 || orders.length >= total) return;
    setGrowing(edition);
    await getPage({ ...edition.wanted.query, offset: orders.length, loadMore: true });
    setGrowing(current => (current === edition ? undefined : current));
  });

  return {
    orders,
    orderCount: orders === none ? 0 : total,
    isLoading: !!edition && !isAnswered,
    dataLoading,
    loadMore,
  };
}
