import dayjs from 'dayjs';

import type { RouteTypeCategory } from '@/features/catalogue/types';
import type { Id } from '@/pricing/products/types';
import { getDiff } from '@/utils/dates';

import type { CategorySuggestedOrder } from './byRouteType';

/** The rows of the express card. Until the user chooses one that is there, the last with the next visit is selected. */
export function expressRows(suggestedOrders: readonly CategorySuggestedOrder[], chosen?: Id) {
  const visits = suggestedOrders.map(({ category }) =>
    category.nextVisitDate ? dayjs(category.nextVisitDate).valueOf() : undefined,
  );
  const nearest = Math.min(...visits.filter(visit => visit !== undefined));
  const selected =
    suggestedOrders.find(({ category }) => category.routeTypeId === chosen) ??
    suggestedOrders[visits.lastIndexOf(nearest)];
  return suggestedOrders.map((suggestedOrder, place) => ({
    suggestedOrder,
    isNearestNextVisitDate: visits[place] === nearest,
    isSelected: suggestedOrder === selected,
  }));
}

export type ExpressOrderCategory = ReturnType<typeof expressRows>[number];

/** The time that is left to order for the next visit; nothing when it is over, or no visit is planned. */
export function countdownOf({ nextVisitDate, cutoffDate }: RouteTypeCategory, now: Date) {
  if (!nextVisitDate || !cutoffDate || !dayjs(now).isBefore(cutoffDate)) return undefined;
  return getDiff(dayjs(now), dayjs(cutoffDate));
}
