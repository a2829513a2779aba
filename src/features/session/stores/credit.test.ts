/*
 * Pins the borders between the credit levels and the rule for who has credit management. The
 * amounts lie close to where the rounded percentage changes level: 794 of 1000 gives 79% and stays
 * normal, while 795 gives 80% and reaches the next level.
 */
import { getCreditUsage, isEligibleForCreditManagement } from './credit';

test.each([
  [1000, 794, 'normal', '79%'],
  [1000, 795, '80%', '80%'],
  [1000, 895, '90%', '90%'],
  [1000, 994, '90%', '99%'],
  [1000, 1200, 'all', 'all'],
  [1000, 285, 'normal', '29%'], // 28.5 exactly, a little less in floating point
  [1000, 0, null, null],
  [undefined, 10, null, null],
])('limit %p, used %p: level %p, shown %p', (limit, used, creditUsage, percentUsage) => {
  expect(getCreditUsage(limit, used)).toEqual({ creditUsage, percentUsage });
});

test.each([
  [true, false, false, true],
  [true, false, true, false],
  [true, true, true, true],
  [false, true, true, false],
])('feature %p, marked store %p, Turkey %p: %p', (feature, afhStore, isTurkey, expected) => {
  expect(isEligibleForCreditManagement(feature, afhStore, isTurkey)).toBe(expected);
});
