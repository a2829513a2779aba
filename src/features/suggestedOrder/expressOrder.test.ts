/*
 * Checks which rows of the express card are marked nearest and selected, and how much time the
 * countdown leaves. The rows are compared by their places in the list. The clock is passed in, so
 * the results don't depend on when the tests run.
 */
import { countdownOf, expressRows } from './expressOrder';

/**
 * The place in the list doubles as `routeTypeId`, so `chosen: 1` means the second row, and 7
 * matches none.
 */
const visiting = (...days: (string | undefined)[]) =>
  days.map((nextVisitDate, routeTypeId) => ({
    category: { routeTypeId, nextVisitDate },
    order: { items: [], totalQuantity: 0, finalAmount: 0 },
    isAtLeastOneInBasket: false,
  }));

// Equal dates mark both rows as nearest, but the last of them is selected. A chosen row without a
// date still wins. With no dates at all the minimum is Infinity, which matches no row, so nothing
// is selected.
test.each([
  { days: ['2025-03-09', '2025-03-02', undefined], chosen: undefined, nearest: [1], selected: [1] },
  { days: ['2025-03-02', '2025-03-02'], chosen: undefined, nearest: [0, 1], selected: [1] },
  { days: ['2025-03-02', undefined], chosen: 1, nearest: [0], selected: [1] },
  { days: ['2025-03-02'], chosen: 7, nearest: [0], selected: [0] },
  { days: [undefined], chosen: undefined, nearest: [], selected: [] },
])('visits on $days, $chosen chosen', ({ days, chosen, nearest, selected }) => {
  const rows = expressRows(visiting(...days), chosen);
  expect(rows.flatMap((row, place) => (row.isNearestNextVisitDate ? place : []))).toEqual(nearest);
  expect(rows.flatMap((row, place) => (row.isSelected ? place : []))).toEqual(selected);
});

// From 10:00 to 15:30 leaves 5 hours 30. A cut-off at this very moment already counts as over.
test.each([
  ['2025-03-02', '2025-03-01T15:30:00Z', { days: 0, hours: 5, minutes: 30 }],
  ['2025-03-04', '2025-03-02T12:10:00Z', { days: 1, hours: 2, minutes: 10 }],
  ['2025-03-02', '2025-03-01T10:00:00Z', undefined],
  ['2025-03-02', undefined, undefined],
  [undefined, '2025-03-02T12:10:00Z', undefined],
])('a visit on %s with its cut-off at %s', (nextVisitDate, cutoffDate, left) => {
  expect(countdownOf({ routeTypeId: 1, nextVisitDate, cutoffDate }, new Date('2025-03-01T10:00:00Z'))).toEqual(left);
});
