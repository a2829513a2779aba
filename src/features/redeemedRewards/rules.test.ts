/*
 * Pins the date and filter rules of the redeemed rewards against one fixed moment, noon on 15 May
 * 2026. Codes and their summary go through `rewardHistoryRow`, products through
 * `getRewardExpireStatus`, and the list through `filterRewardHistory`. The moment is passed in at
 * each call, so the results do not move with the day the tests run.
 */
import type { RewardHistoryItem } from '@/features/orders/types';
import { defaultGroups } from '@/hooks/multiFilter/defaultGroups';
import { namedTexts } from '@/testing/namedTexts';
import { setupDateTime } from '@/utils/dateTime';

import { getRewardExpireStatus } from './expiry';
import { filterRewardHistory } from './filters';
import { rewardHistoryRow } from './rows';

/**
 * Months count from 0, so 4 is May.
 */
const now = new Date(2026, 4, 15, 12);
/**
 * Texts that are not named here come out as their own key, which the test for an empty status
 * relies on.
 */
const settings = {
  texts: namedTexts({
    YourRewardsView_Ordered_On: 'Ordered',
    YourRewardsView_Expires_Soon: 'Soon',
    YourRewardsView_Expired: 'Expired',
  }),
  language: 'en',
  isTurkey: false,
};
const item: RewardHistoryItem = {
  id: '1_1',
  orderDate: '2026-05-01T10:00:00',
  orderNumber: '1',
  orderStatus: 'Delivered',
  cancellationReason: '',
  rewardType: 'Digital',
  quantity: 1,
};
const rowOf = (changes: Partial<RewardHistoryItem>, isTurkey = false) =>
  rewardHistoryRow({ ...item, ...changes }, { ...settings, isTurkey }, now);
/**
 * The late hour checks that only the day part counts: in a time zone east of UTC this moment
 * already falls on the next day.
 */
const endingOn = (day: string, expired = false) => ({ code: 'A', codeExpiredDate: `${day}T23:30:00Z`, expired });

// One test changes the language and calendar for the whole module, so they are set back after
// each.
afterEach(() => setupDateTime({}));

// The end day counts as expired, the warning covers 1 to 30 days, and 15 June is day 31. The flag
// wins over a later day, and a day that cannot be read counts as expired.
test.each([
  [endingOn('2026-05-14'), 'Expired', 'Expired'],
  [endingOn('2026-05-15'), 'Expired', 'Expired'],
  [endingOn('2026-05-16'), 'ExpiredSoon', 'Soon: 16/05/2026'],
  [endingOn('2026-06-14'), 'ExpiredSoon', 'Soon: 14/06/2026'],
  [endingOn('2026-06-15'), '', 'Ordered: 01/05/2026'],
  [endingOn('2026-06-15', true), 'Expired', 'Expired'],
  [endingOn('unreadable'), 'Expired', 'Expired'],
  [{ code: 'A' }, '', 'Ordered: 01/05/2026'],
])('on 15 May the code %j is "%s"', (coupon, statusType, closedText) => {
  expect(rowOf({ counponInfo: [coupon] })?.counponInfo).toMatchObject([{ statusType, closedText }]);
});

// The shown year is 2026 + 543 = 2569. Counting from that would put the end centuries away and
// lose the warning.
test('days are counted in the common era where another year is shown', () => {
  setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  expect(rowOf({ counponInfo: [endingOn('2026-05-20')] })?.counponInfo[0]?.closedText).toBe('Soon: 20/05/2569');
});

// Without codes there are no placeholders, even for three units. Two codes for one unit are both
// kept, and the earlier end, 30 May, makes the summary though it is listed second. One expired
// code beside a distant one gives no summary.
test.each([
  { quantity: 3, codes: [], states: [], summary: '' },
  {
    quantity: 3,
    codes: [endingOn('2026-05-20')],
    states: ['ExpiredSoon', 'Pending', 'Pending'],
    summary: 'Soon: 20/05/2026',
  },
  {
    quantity: 1,
    codes: [endingOn('2026-06-02'), endingOn('2026-05-30')],
    states: ['ExpiredSoon', 'ExpiredSoon'],
    summary: 'Soon: 30/05/2026',
  },
  { quantity: 2, codes: [endingOn('2026-05-01', true), endingOn('2026-09-01')], states: ['Expired', ''], summary: '' },
  {
    quantity: 2,
    codes: [endingOn('2026-05-01', true), endingOn('2026-05-02', true)],
    states: ['Expired', 'Expired'],
    summary: 'Expired',
  },
])('$quantity units with the codes $states are summed up as "$summary"', ({ quantity, codes, states, summary }) => {
  const row = rowOf({ quantity, counponInfo: codes });
  expect(row?.counponInfo.map(({ statusType }) => statusType)).toEqual(states);
  expect(row?.subTitle.text).toBe(summary);
});

test('Turkey lists only what is delivered; elsewhere no status reads as partly delivered', () => {
  expect(rowOf({ orderStatus: 'In progress' }, true)).toBeUndefined();
  expect(rowOf({ orderStatus: 'DELIVERED', rewardType: 'Qel Voucher' }, true)?.isDalveroVoucher).toBe(true);
  expect(rowOf({ orderStatus: '' })?.orderStatus).toBe('OrderHistory_partially_delivered');
});

// Products are counted in whole days. An end 30 days and 23 hours ahead still warns, a full 31
// days does not; 23 hours past still warns, 24 hours past is expired. Only a redeemed product is
// judged by its date, and the expired status holds whatever the date says.
test.each([
  ['Redeemed', '2026-06-15T12:00:00', ''],
  ['Redeemed', '2026-06-15T11:00:00', 'ExpiredSoon'],
  ['redeemed', '2026-05-14T13:00:00', 'ExpiredSoon'],
  ['Redeemed', '2026-05-14T12:00:00', 'Expired'],
  ['Redeemed', undefined, ''],
  ['Used', '2026-05-01T12:00:00', ''],
  ['EXPIRED', '2027-01-01T12:00:00', 'Expired'],
])('a product that is "%s" until %s is "%s"', (rewardStatus, rewardExpirationDate, state) => {
  expect(getRewardExpireStatus({ rewardStatus, rewardExpirationDate }, now)).toBe(state);
});

/**
 * Newest first, with dates right at the edges of the periods below; the first one lies after the
 * fixed moment.
 */
const rows = [
  { orderDate: '2026-05-31T09:00:00', rewardType: 'Cash' },
  { orderDate: '2026-05-01T09:00:00', rewardType: 'Digital' },
  { orderDate: '2026-02-15T09:00:00', rewardType: 'Digital Pre-Order' },
  { orderDate: '2026-02-14T09:00:00', rewardType: 'Physical' },
  { orderDate: '2025-11-14T09:00:00', rewardType: 'Physical' },
];

// The numbers in `kept` are positions in `rows`, in the expected order. Choice 0 keeps May, even
// 31 May; choices 1 and 2 leave that out and reach back so far that 15 February and 14 February
// are just in. Both ends of a chosen range count. The kind 'Digital' also lets 'Digital Pre-Order'
// through, but not the other way round.
test.each([
  { kept: [0, 1, 2, 3, 4] },
  { radio: { selected: 1 }, kept: [4, 3, 2, 1, 0] },
  { calendar: { selected: 0 }, kept: [0, 1] },
  { calendar: { selected: 1 }, kept: [1, 2] },
  { calendar: { selected: 2 }, kept: [1, 2, 3] },
  { calendar: { startDate: '2026-02-14', endDate: '2026-02-15' }, kept: [2, 3] },
  { kinds: ['Digital'], kept: [1, 2] },
  { kinds: ['Digital Pre-Order', 'Cash'], kept: [0, 2] },
])('the filter %j', ({ kept, kinds = [], ...chosen }) => {
  const checkBoxList = kinds.map(kind => ({ id: kind, filterType: kind, isSelected: true }));
  const groups = defaultGroups({}, { ...chosen, checkBoxList });
  expect(filterRewardHistory(rows, groups, now).map(row => rows.indexOf(row))).toEqual(kept);
});
