/*
 * Tests one fixed date; month index 2 is March, hence 03.
 */
import { GetCurrentDate } from './currentDate';

test.each([
  [undefined, '07/03/2026'],
  ['-', '07-03-2026'],
])('today with the separator %p', (separator, text) => {
  expect(GetCurrentDate(separator, new Date(2026, 2, 7))).toBe(text);
});
