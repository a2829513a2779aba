/*
 * Checks the functions behind the points screens with tables of inputs and results, without
 * drawing a component. They cover the amount of a transfer, the row of a history entry, the query
 * made from the calendar filter, and sorting with type filtering. Only the query tests share a
 * setup, a fixed clock with date settings.
 */
import type { FilterGroup } from '@/filters/filterTypes';
import { setupDateTime } from '@/utils/dateTime';

import { applySortingAndTypes, historyQuery, typeOptions } from './history/filters';
import { GetPoint } from './history/rows';
import { amountFault } from './transfer';

const group = { enabled: true, expanded: false, list: [] };

// Only plain digits count: a comma, a point, an exponent or a leading space gives the same fault
// as 0. The whole balance may go, so 1250 passes and 1251 does not.
test.each([
  ['', 'pointsRequired'],
  ['0', 'min_points_error'],
  ['1,5', 'min_points_error'],
  ['1.000', 'min_points_error'],
  ['1e2', 'min_points_error'],
  [' 5', 'min_points_error'],
  ['1', undefined],
  ['1250', undefined],
  ['1251', 'max_points_error'],
])('the amount "%s" of 1250 points: %s', (amount, fault) => {
  expect(amountFault(amount, 1250)).toBe(fault);
});

test.each([
  ['videoActivity', 'reward-points::video-activity', 'Title'],
  ['surveyActivity', 'reward-points::survey-activity', 'Title'],
  ['luckyGameActivity', 'reward-points::played-game', 'Title'],
  ['freeKickGameActivity', 'reward-points::played-game', 'Title'],
  ['backgammonGameActivity', 'reward-points::played-game', 'Title'],
  ['add', 'reward-points::add-activity', 'Reason'],
  ['subtract', 'reward-points::subtract-activity', 'Reason'],
  ['Transfer In', 'reward-points::transfer-points-in', 'Kiosk'],
  ['Transfer Out', 'reward-points::transfer-points-out', ''],
  ['storeExecutionVistrel', 'Title', 'Description'],
  ['target', 'slug', 'Title'],
])('the row of "%s"', (tags, title, subtitle) => {
  // One object serves all cases, and the tag decides what is read. Transfer In finds store 1,
  // Kiosk; Transfer Out looks for store 2, which is not in the list, and gets an empty subtitle.
  const metadata = {
    ActivitySlug: 'slug',
    FromStoreUser: '1',
    ToStoreUser: '2',
    operation_response: { Description: 'Reason' },
  };
  // Months count from 0, so 2 is March.
  const entry = {
    id: 7,
    tags,
    metadata,
    created: new Date(2026, 2, 4, 12).toISOString(),
    display_content: { es: { title: 'Title', description: 'Description' } },
  };
  expect(GetPoint(entry, 'web', key => key, [{ storeId: '1', name: 'Kiosk' }], 'es')).toMatchObject({
    title,
    subtitle,
    date: '04/03/2026',
  });
});

test('a bare entry has its event for a subtitle, and no date', () => {
  expect(GetPoint({ id: 1, tags: 'videoActivity', event_name: 'Event' }, 'ios', key => key)).toMatchObject({
    subtitle: 'Event',
    date: '',
  });
});

describe.each([false, true])('the query, lunar calendar: %s', isLunarCalendar => {
  beforeEach(() => {
    // The 31st tests short months: three months back is 28 February, six months back 30 November.
    jest.useFakeTimers({ now: new Date(2026, 4, 31, 12) });
    setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar });
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    [{ selected: 0 }, { date: '2026-05' }],
    [{ selected: 1 }, { date: '2026-02-28', endDate: '2026-05-31' }],
    [{ selected: 2 }, { date: '2025-11-30', endDate: '2026-05-31' }],
    [
      { selected: -1, startDate: '2026-01-02', endDate: '2026-01-09' },
      { date: '2026-01-02', endDate: '2026-01-09' },
    ],
    [{ selected: -1, startDate: '2026-01-02' }, {}],
  ])('%j', (choice, period) => {
    // Strict equality also rejects an endDate that is present but undefined, as a start without an
    // end must add no dates.
    expect(historyQuery([{ ...group, type: 'calendar', ...choice }])).toStrictEqual({
      type: 'all',
      offset: 0,
      order: 'desc',
      limit: 20,
      ...period,
    });
  });
});

// Order 0 puts the newest first. A lone 'all' filters nothing, but next to other ticks it does not
// widen them: the redemption goes.
test.each([
  { selected: 0, ticked: ['all'], ids: [3, 2, 1] },
  { selected: 1, ticked: [], ids: [1, 2, 3] },
  { selected: 0, ticked: ['all', 'activity', 'target'], ids: [3, 1] },
])('order $selected of $ticked', ({ selected, ticked, ids }) => {
  const entries = [
    { id: 2, type: 'redemption', created: 'b' },
    { id: 3, type: 'target', created: 'c' },
    { id: 1, type: 'activity', created: 'a' },
  ];
  const list = typeOptions({}).map(option => ({
    ...option,
    isSelected: ticked.some(type => type === option.filterType),
  }));
  const groups: FilterGroup[] = [
    { ...group, type: 'radio', selected },
    { ...group, type: 'checkbox', list },
  ];
  expect(applySortingAndTypes(entries, groups).map(({ id }) => id)).toEqual(ids);
});
