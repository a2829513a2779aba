import { applyDefaultFilter } from '@/filters/filterSelection';
import type { FilterOption } from '@/filters/filterTypes';
import { DateFormat, DateTime } from '@/utils/dateTime';

export const getBatches = (list: readonly unknown[], pageSize: number) => Math.ceil(list.length / pageSize);

export const getNextBatch = <Entry>(list: readonly Entry[], count: number) => list.slice(0, count);

/** Two days as "YYYY-MM-DD" of the common era. */
interface Period {
  startDate?: string | null;
  endDate?: string | null;
}

/** The orders of the period, both days included. Without any day all are kept, without an end none. */
export function applyfilterDate<Order extends { orderDate?: string }>(
  { startDate, endDate }: Period,
  orders: readonly Order[],
): readonly Order[] {
  if (!startDate && !endDate) return orders;
  return orders.filter(({ orderDate }) => {
    const day = DateTime(orderDate).format(DateFormat.GGGG_MM_DD);
    return day >= (startDate ?? '') && day <= (endDate ?? '');
  });
}

export const applyRewardFilter = <Option extends Partial<FilterOption>>(options: readonly Option[], value: unknown) =>
  applyDefaultFilter(options, value);
