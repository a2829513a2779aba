import type { OrderRecord } from '@/features/orders/types';

export type Query = Readonly<Record<string, string | undefined>>;

type Dates = Pick<OrderRecord, 'orderDate' | 'deliveryDate'>;

/** The page that a query asks for, of the orders within its period. They are given oldest first. */
export function pageOf<Order extends Dates>(orders: readonly Order[], query: Query, by: keyof Dates = 'orderDate') {
  const { from, till, sortBy, offset = 0, limit = orders.length } = query;
  const dayOf = (order: Dates) => order[by]?.slice(0, 10) ?? '';
  const oldestFirst = orders
    .filter(order => (!from || dayOf(order) >= from.slice(0, 10)) && (!till || dayOf(order) <= till.slice(0, 10)))
    .sort((a, b) => dayOf(a).localeCompare(dayOf(b)));
  const found = sortBy === 'asc' ? oldestFirst : oldestFirst.reverse();
  return {
    orders: found.slice(Number(offset), Number(offset) + Number(limit)),
    metadata: { totalItems: found.length },
  };
}
