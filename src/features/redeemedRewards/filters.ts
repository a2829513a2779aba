/*
 * Narrows the reward history by period and kind, then sorts it by order date. The filter groups
 * hold all the choices, and now can be passed in to fix the current day.
 */
import { REWARDS_FILTER_TYPE } from '@/config/codes/rewardVocabulary';
import type { RewardHistoryItem } from '@/features/orders/types';
import type { FilterGroup } from '@/filters/filterTypes';
import { tickedValues } from '@/hooks/multiFilter/groups';
import { applyfilterDate } from '@/pricing/loyalty/rewardLists';
import { DateFormat, DateTime } from '@/utils/dateTime';

function periodOf(groups: readonly FilterGroup[], now: Date) {
  const { selected, startDate, endDate } = groups.find(group => group.type === 'calendar') ?? {};
  const today = DateTime(now);
  const between = (start: typeof today, end: typeof today) => ({
    startDate: start.format(DateFormat.GGGG_MM_DD),
    endDate: end.format(DateFormat.GGGG_MM_DD),
  });
  // On 15 March, 0 gives 1 to 31 March, and 1 gives 15 December to 15 March.
  if (selected === 0) return between(today.startOf('month'), today.endOf('month'));
  if (selected === 1) return between(today.subtract(3, 'month'), today);
  if (selected === 2) return between(today.subtract(6, 'month'), today);
  // A custom period needs both ends; with one missing, no dates are passed on.
  return startDate && endDate ? { startDate, endDate } : {};
}

/** The rows of the chosen period and kinds, in the chosen order. "Digital" takes in what is ordered in advance. */
export function filterRewardHistory<Row extends Pick<RewardHistoryItem, 'orderDate' | 'rewardType'>>(
  rows: readonly Row[],
  groups: readonly FilterGroup[],
  now = new Date(),
): Row[] {
  const kinds = tickedValues(groups);
  if (kinds.includes(REWARDS_FILTER_TYPE.DIGITALCOUPON)) kinds.push(REWARDS_FILTER_TYPE.DIGITALPREORDER);
  // Newest first, unless the radio group has 1 selected.
  const direction = groups.find(group => group.type === 'radio')?.selected === 1 ? 1 : -1;
  // A date that cannot be parsed counts as 0, the start of 1970, which keeps NaN out of the
  // comparison.
  const timeOf = (row: Row) => Date.parse(row.orderDate) || 0;

  // Sorting works on the array that filter created, so the caller's rows keep their order.
  return applyfilterDate(periodOf(groups, now), rows)
    .filter(({ rewardType }) => kinds.length === 0 || kinds.includes(rewardType))
    .sort((a, b) => direction * (timeOf(a) - timeOf(b)));
}
