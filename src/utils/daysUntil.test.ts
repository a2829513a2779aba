/*
 * Checks that days are counted by calendar date where clocks change, so a day of 23 or 25 hours
 * still counts as one. Each case goes through getTargetExpiresBtwDate and then through the banner
 * check built on it.
 */
import { inTimeZone } from '@/testing/inTimeZone';

import { checkDeliveryBannerVisibility } from './dates';
import { getTargetExpiresBtwDate } from './daysUntil';

// In Chile 6 September 2026 begins at one o'clock, and 4 April has 25 hours.
test.each([
  { today: '2026-09-05', date: '2026-09-06', days: 1 },
  { today: '2026-09-06', date: '2026-09-07', days: 1 },
  { today: '2026-09-06', date: '2026-09-07T23:30:00', days: 1 },
  { today: '2026-09-06', date: '2026-09-06T23:30:00', days: 0 },
  { today: '2026-09-06', date: '2026-09-05', days: -1 },
  { today: '2026-09-07', date: '2026-09-06', days: -1 },
  { today: '2026-04-04', date: '2026-04-05', days: 1 },
  { today: '2026-04-05', date: '2026-04-04', days: -1 },
])('in Chile $date is $days days from $today, and as many times 24 hours', ({ today, date, days }) => {
  inTimeZone('America/Santiago', () => {
    const now = new Date(`${today}T12:00`);
    // The banner check takes no `now`, so the clock itself has to stand at the same noon.
    jest.useFakeTimers({ now });
    expect(getTargetExpiresBtwDate(date, now)).toBe(days);
    const isShown = [days * 24 - 1, days * 24].map(limit => checkDeliveryBannerVisibility(date, limit));
    expect(isShown).toEqual([false, days !== 0]); // a limit of 0 is none
  });
});

afterEach(() => jest.useRealTimers());
