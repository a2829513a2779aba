/*
 * Stops the clock at a fixed time, so that the limit can be tested to the millisecond: exactly one
 * minute is still fresh, 60,001 ms is stale.
 */
import { hasDataStale } from './staleness';

const now = 1_700_000_000_000;

beforeEach(() => {
  jest.useFakeTimers({ now });
});

afterEach(() => {
  jest.useRealTimers();
});

test.each([
  [undefined, now - 60_000, false],
  [undefined, now - 60_001, true],
  [{ numMinutesToStale: 5 }, now - 60_001, false],
  [{ forceChange: true }, now, true],
  [{ numMinutesToStale: 5 }, 0, true],
  [undefined, undefined, true],
])('%p, fetched at %p: %p', (request, lastFetched, isStale) => {
  expect(hasDataStale(request, lastFetched)).toBe(isStale);
});
