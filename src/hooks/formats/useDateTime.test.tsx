/*
 * Tests dates, time windows and spans against a faked clock in the Thai market. open renders
 * useDateTime in a language, with or without the lunar calendar, and the tests call the functions
 * that it returns. The language is installed on the shared DateTime while the hook draws, so open
 * has to come before a date is written.
 */
import { act, renderHook } from '@testing-library/react-native';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';
import { MonthNames } from '@/translations/keys/common';

import { useDateTime } from './useDateTime';

/**
 * The clock stands in March, so this is the one month name that the Thai rows need.
 */
const translation = { [MonthNames.march]: { th_TH: 'มีนาคม' } };

function open({ language = 'th_TH', isLunar = false } = {}) {
  const store = createTestStore({ global: { translation, currentLanguage: language } });
  const features = isLunar ? [growthBookFeatureFlags.ENABLE_LUNAR_CALENDAR] : [];
  return { store, ...renderHook(useDateTime, { wrapper: appProviders(store, features) }) };
}

beforeEach(() => {
  setMarket('Thailand');
  // Months count from 0, so 2 is March: eight in the morning on Wednesday 5 March 2025.
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 8, 0) });
});

// The Thai lunar calendar is 543 years ahead: 2025 shows as 2568. In English the same switch
// changes nothing, and subtractMonths keeps 2025 in every row.
test.each([
  { language: 'th_TH', isLunar: true, shown: '05 มีนาคม 2568' },
  { language: 'th_TH', isLunar: false, shown: '05 มีนาคม 2025' },
  { language: 'en', isLunar: true, shown: '05 March 2025' },
])('in $language, lunar calendar $isLunar, users read $shown', ({ shown, ...calendar }) => {
  const { dateTime, subtractMonths, calendarListKey } = open(calendar).result.current;
  expect(dateTime().format('DD MMMM YYYY')).toBe(shown);
  expect(subtractMonths(0)).toBe('2025-03-05');
  expect(calendarListKey).toBe(calendar.language);
});

test('another language holds from the next drawing on', () => {
  const { store, result } = open({ isLunar: true });
  const english = { languageCode: 'en', language: '', siteId: 0, displayName: '', displaySubName: '' };
  act(() => void store.dispatch(setCurrentLanguageAction(english)));
  expect(result.current.calendarListKey).toBe('en');
  expect(result.current.dateTime().format('ddd D MMM YYYY')).toBe('Wed 5 Mar 2025');
});

// Neither end belongs to the window, so one that starts or ends at 08:00 sharp is closed.
test.each([
  ['07:59', '18:00', true],
  ['08:00', '18:00', false],
  ['06:00', '08:00', false],
  ['13:00', '23:00', false],
])('at eight, a window from %s to %s is open: %s', (from, to, isOpen) => {
  expect(open().result.current.isBetween(from, to, 'hh:mm')).toBe(isOpen);
});

test('a month without the day ends on its last', () => {
  // Three months before 31 May would be 31 February, so the day falls back to 28. Setting the
  // month, where 1 is February, does the same.
  jest.setSystemTime(new Date(2025, 4, 31));
  const { subtractMonths, dateTime } = open().result.current;
  expect(subtractMonths(3)).toBe('2025-02-28');
  expect(dateTime().month(1).format('GGGG-MM-DD')).toBe('2025-02-28');
});

// Seconds are dropped, days don't roll over into months, and a moment that has passed leaves
// zeros.
test.each([
  [
    { day: 1, hour: 2, minute: 3, second: 40 },
    { days: 1, hours: 2, minutes: 3 },
  ],
  [
    { day: 45, hour: 0, minute: 0, second: 59 },
    { days: 45, hours: 0, minutes: 0 },
  ],
  [
    { day: -1, hour: 0, minute: 0, second: 0 },
    { days: 0, hours: 0, minutes: 0 },
  ],
])('%j from now are %j', (ahead, left) => {
  const { dateTime, getDiff } = open().result.current;
  // The first row gives 26 hours, then 1,563 minutes, then 93,820 seconds.
  const seconds = ((ahead.day * 24 + ahead.hour) * 60 + ahead.minute) * 60 + ahead.second;
  expect(getDiff(dateTime(), dateTime().add(seconds, 'second'))).toEqual(left);
});

// Part days are cut towards zero: 36 hours are 1.5 days and give 1, and -36 hours give -1. toBe
// tells 0 from -0, so -23 hours must give a plain 0.
test.each([
  [36, 1],
  [23, 0],
  [-23, 0],
  [-36, -1],
])('%i hours from now are %i days', (hours, days) => {
  const { differenceBetweenCurrentAndNextDate: daysUntil } = open().result.current;
  expect(daysUntil(Date.now() + hours * 3_600_000)).toBe(days);
});
