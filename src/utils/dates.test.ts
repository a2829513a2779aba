/*
 * Checks the date helpers against a clock that stands still at 13:05 local time on 9 January 2024.
 * Expected texts, limits and day counts all follow from that moment, and hoursFromNow places other
 * moments around it. The calendar set by setupDateTime is module state, so it is put back after
 * each test along with the real timers.
 */
import {
  checkDeliveryBannerVisibility,
  formatTime,
  GetCurrentDate,
  GetCurrentDateInServerFormat,
  GetCurrentTime,
  GetDate,
  GetFormatedDate,
  GetFormatedTime,
  getEligibleDeliveryDate,
  getFormattedDate,
  getFormattedDateString,
  getFormattedDateWithoutTime,
  getSortedByDate,
  hasDateBetween,
  numberOfDay,
  splitMilliseconds,
} from './dates';
import { DateTime, setupDateTime } from './dateTime';
import { SortType } from './sortType';

const now = new Date(2024, 0, 9, 13, 5, 0);
const hoursFromNow = (hours: number) => new Date(now.getTime() + hours * 3_600_000);

beforeEach(() => {
  jest.useFakeTimers({ now });
});

afterEach(() => {
  setupDateTime({});
  jest.useRealTimers();
});

const lunar = { currentLanguageCode: 'th_TH', isLunarCalendar: true };

// The Buddhist era is 543 years ahead, so 2024 becomes 2567. Any G in the pattern keeps the common
// era, even one in brackets, which then comes out as Y. Without a pattern dayjs adds the zone
// offset at the end, hence toContain.
test.each([
  ['DD/MM/YYYY', '09/01/2567'],
  ['YY', '67'],
  ['DD-MMMM-YYYY', '09-January-2567'],
  ['GGGG-MM-DD', '2024-01-09'],
  ['[week] YYYY [g]', 'week 2024 Y'],
  [undefined, '2024-01-09T13:05:00'],
])('the lunar calendar shows %p as %p', (pattern, text) => {
  setupDateTime(lunar);
  expect(DateTime(now).format(pattern)).toContain(text);
});

test.each([
  [{ ...lunar, currentLanguageCode: 'en' }],
  [{ ...lunar, isLunarCalendar: false }],
  [{ currentLanguageCode: 'th_TH' }],
])('%p keeps the common era', calendar => {
  // Switched on first, so that the second call has to switch it off; the initial state alone would
  // pass otherwise.
  setupDateTime(lunar);
  setupDateTime(calendar);
  expect(GetCurrentDate('DD/MM/YYYY')).toBe('09/01/2024');
});

test('what leaves the device or is compared stays in the common era', () => {
  setupDateTime(lunar);
  expect(GetCurrentDateInServerFormat()).toBe('2024-01-09');
  // 20 January is 11 days ahead, 264 hours against a limit of 24. A today read as the year 2567
  // would lie after it and show the banner.
  expect(checkDeliveryBannerVisibility('2024-01-20', 24)).toBe(false);
});

test('dates and times as texts', () => {
  expect(GetCurrentDate().valueOf()).toBe(now.getTime());
  expect(GetCurrentTime()).toBe('01:05:00');
  expect(GetDate('2024-05-17')).toBe('17-05-2024');
  expect(GetDate('')).toBe('');
  expect(GetDate(undefined)).toBeUndefined();
  expect(GetFormatedDate('2024.05.17 10:20:30', 'DD/MM/YYYY')).toBe('17/05/2024');
  expect(GetFormatedDate(now.toISOString(), 'DD/MM/YYYY')).toBe('09/01/2024');
  expect(GetFormatedTime('2024-05-17 13:20:30')).toBe('01:20:30');
  expect(getFormattedDateString('2024-05-17')).toBe('17/05/2024');
  expect(getFormattedDateString('')).toBeUndefined();
  // Cut to its first ten characters before parsing, so no time zone can move this late hour to the
  // next day.
  expect(getFormattedDateWithoutTime('2024-05-17T23:59:59Z')).toBe('17/05/2024');
  expect(getFormattedDateWithoutTime(undefined)).toBe('');
  expect(getFormattedDate(now)).toBe('09/01/2024');
  expect([undefined, null, '', 'soon'].map(getFormattedDate)).toEqual(['', '', '', '']);
});

test('the first delivery whose last hour of ordering has not passed', () => {
  const delivery = (hours: number) => ({ orderCutOffTime: hoursFromNow(hours).toISOString() });
  const past = delivery(-1);
  const next = delivery(1);
  const unreadable = [{}, { orderCutOffTime: null }, { orderCutOffTime: 'soon' }];
  // `delivery(0)` closes in this very second and no longer counts. The search follows the order of
  // the list and does not look for the soonest.
  expect(getEligibleDeliveryDate([...unreadable, past, delivery(0), next, delivery(2)])).toBe(next);
  expect(getEligibleDeliveryDate([past])).toBeUndefined();
  expect(getEligibleDeliveryDate([])).toBeUndefined();
  expect(getEligibleDeliveryDate(undefined)).toBeNull();
});

// One day ahead is 24 hours: a limit of 24 shows the banner, 23 does not. A past day gives -24 and
// passes, while a limit of 0 hides even today's.
test.each([
  ['2024-01-10', 24, true],
  ['2024-01-10', 23, false],
  ['2024-01-08', 1, true],
  ['2024-01-10T18:00:00Z', '24', true],
  ['2024-01-09', 0, false],
  [undefined, 24, false],
])('delivery on %p with a limit of %p hours: %p', (date, limit, isVisible) => {
  expect(checkDeliveryBannerVisibility(date, limit)).toBe(isVisible);
});

test('sorts the list itself by date', () => {
  const list = [{ created: '2024-03-01' }, {}, { created: '2024-01-01T10:00:00Z' }, { created: '2024-02-01' }];
  // Named before sorting, because the calls below reorder the list itself.
  const [march, none, january, february] = list;
  expect(getSortedByDate(list, 'created', SortType.ATOZ)).toEqual([none, january, february, march]);
  expect(getSortedByDate(list, 'created', SortType.ZTOA)).toBe(list);
  expect(list).toEqual([march, february, january, none]);
  expect(getSortedByDate(undefined, 'created', SortType.ATOZ)).toEqual([]);
});

test('now between two dates, both included', () => {
  expect(hasDateBetween(hoursFromNow(-1), now)).toBe(true);
  expect(hasDateBetween(now.toISOString(), hoursFromNow(1).getTime())).toBe(true);
  expect(hasDateBetween(hoursFromNow(1), hoursFromNow(2))).toBe(false);
  expect(hasDateBetween(null, hoursFromNow(1))).toBe(false);
  expect(hasDateBetween(hoursFromNow(-1), 'soon')).toBe(false);
});

test('days from now', () => {
  // 36 hours are 1.5 days and round to 2, but -1.5 rounds to -1, as Math.round takes halves
  // upwards.
  expect([36, -36, 11, 13].map(hours => numberOfDay(hoursFromNow(hours)))).toEqual([2, -1, 0, 1]);
});

test('durations', () => {
  expect(splitMilliseconds(86_400_000 + 3_600_000 + 60_000 + 1000 + 1)).toEqual({
    days: 1,
    hours: '01',
    minutes: '01',
    seconds: '01',
    milliseconds: '001',
  });
  // 3725 seconds are 62 minutes and 5 seconds, so 1 hour and 2 minutes in the long form. Below,
  // 5000 is capped at 4000, which is 66:40.
  expect(formatTime(3725, 4000, false, true)).toBe('01:02:05');
  expect(formatTime(125.9, 4000, true)).toBe('-02:05');
  expect(formatTime(-5, 4000)).toBe('00:00');
  expect(formatTime(5000, 4000)).toBe('66:40');
});
