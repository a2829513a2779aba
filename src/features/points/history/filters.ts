/*
 * Turns the chosen filters of the points history into a request and into a view of what was
 * loaded. The period goes to the back end through `historyQuery`; types and order are applied on
 * the device by `applySortingAndTypes`. Changing the period therefore changes the query, while the
 * other two just rearrange entries already there.
 */
import type { PointsHistoryQuery } from '@/features/rewards/pointsHistory';
import type { PointsBreakdownEntry } from '@/features/rewards/types';
import type { FilterGroup, FilterOption, Texts } from '@/filters/filterTypes';
import { tickedValues } from '@/hooks/multiFilter/groups';
import { DateFormat, DateTime } from '@/utils/dateTime';

export const breakdownbatchSize = 20;

const TYPE_FILTERS = { ALL: 'all', ACTIVITY: 'activity', REDEMPTION: 'redemption', TARGET: 'target' } as const;

type TypeTexts = Texts<
  'YourRewardsView_all' | `AccountView_PointsBreakdown_filterByType_${'Activity' | 'Redemption' | 'Target'}`
>;

/**
 * Ids start at 1 and follow the order of the list. The first option, 'all', starts selected and is
 * the one without a close icon.
 */
export const typeOptions = (texts: TypeTexts): FilterOption[] =>
  [
    [TYPE_FILTERS.ALL, texts.YourRewardsView_all],
    [TYPE_FILTERS.ACTIVITY, texts.AccountView_PointsBreakdown_filterByType_Activity],
    [TYPE_FILTERS.REDEMPTION, texts.AccountView_PointsBreakdown_filterByType_Redemption],
    [TYPE_FILTERS.TARGET, texts.AccountView_PointsBreakdown_filterByType_Target],
  ].map(([filterType, title], place) => ({
    id: place + 1,
    title,
    filterType,
    chipTitle: '',
    isSelected: place === 0,
    chipCloseIcon: place > 0,
  }));

/**
 * Reads the calendar group by position: 0, 1 and 2 are fixed periods, and anything else relies on
 * the two chosen dates. Without a calendar group all fields are undefined and the result is empty,
 * so no period is sent.
 */
function periodOf(groups: readonly FilterGroup[]): Pick<PointsHistoryQuery, 'date' | 'endDate'> {
  const { selected, startDate, endDate } = groups.find(group => group.type === 'calendar') ?? {};
  const today = DateTime();
  // Counts back from today: on 15 May, 3 months run from 15 February to 15 May.
  const lastMonths = (months: number) => ({
    date: today.subtract(months, 'month').format(DateFormat.GGGG_MM_DD),
    endDate: today.format(DateFormat.GGGG_MM_DD),
  });
  // Sends a month alone, without an `endDate`.
  if (selected === 0) return { date: today.format('GGGG-MM') };
  if (selected === 1) return lastMonths(3);
  if (selected === 2) return lastMonths(6);
  // Both ends are required; with one of them missing the period is left out altogether.
  return startDate && endDate ? { date: startDate, endDate } : {};
}

/** Only the period reaches the back end. */
export const historyQuery = (groups: readonly FilterGroup[]): PointsHistoryQuery => ({
  type: TYPE_FILTERS.ALL,
  offset: 0,
  order: 'desc',
  limit: breakdownbatchSize,
  ...periodOf(groups),
});

/** The loaded entries of the ticked types, in the chosen order. */
export function applySortingAndTypes(entries: readonly PointsBreakdownEntry[], groups: readonly FilterGroup[]) {
  // Position 1 sorts the oldest first. Any other choice, or no radio group, puts the newest first.
  const direction = groups.find(group => group.type === 'radio')?.selected === 1 ? 1 : -1;
  // 'all' is dropped, so ticking it alone leaves no types and lets every entry through. Ticked
  // along with 'target', it still leaves 'target' as a limit.
  const types = tickedValues(groups).filter(type => type !== TYPE_FILTERS.ALL);
  // `filter` returns a new array, so sorting it in place leaves the caller's entries alone.
  // `created` is compared as text: for 'b' against 'a' the difference is 1, times -1 gives -1, and
  // 'b' comes first. Equal values keep their loaded order.
  return entries
    .filter(({ type }) => types.length === 0 || types.includes(type))
    .sort(({ created: a = '' }, { created: b = '' }) => direction * (Number(a > b) - Number(a < b)));
}
