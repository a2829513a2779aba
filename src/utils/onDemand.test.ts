/*
 * Counts the calls of the makers, since laziness can't be seen in the values alone. Listing the
 * keys of a single record makes nothing, whereas spreading a joined one has to make every part.
 */
import { joinOnDemand, onDemand } from './onDemand';

test('a value is made at its first read, and once', () => {
  const make = jest.fn(() => ({}));
  const record = onDemand({ value: make });
  expect(Object.keys(record)).toEqual(['value']);
  expect(make).not.toHaveBeenCalled();
  expect(record.value).toBe(record.value);
});

test('joined records are made only as far as a name needs, and read like one', () => {
  const last = jest.fn(() => ({ c: 3 }));
  const joined = joinOnDemand([() => ({ a: 1 }), () => ({ a: 0, b: 2 }), last]);
  expect([joined.a, joined.b]).toEqual([1, 2]);
  expect(last).not.toHaveBeenCalled();
  expect({ ...joined }).toEqual({ a: 1, b: 2, c: 3 });
  expect(['c' in joined, 'd' in joined]).toEqual([true, false]);
  // Neither the spread nor the search for "d", which passes through all parts, makes the last one
  // again.
  expect(last).toHaveBeenCalledTimes(1);
});
