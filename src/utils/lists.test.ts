/*
 * Checks the list helpers on small lists whose expected results can be worked out by hand. Most
 * cases sit at the edges: missing lists, fields that are null or absent, ties, and names that an
 * ordinary object already has.
 */
import {
  convertObjectToArray,
  getArrayMatchedIndex,
  getChunkData,
  getPerChunkData,
  groupByKeyName,
  RemoveReference,
  sortByRank,
} from './lists';

test('rows of a list', () => {
  expect(getPerChunkData([1, 2, 3, 4, 5, 6, 7])).toEqual([[1, 2, 3], [4, 5, 6], [7]]);
  expect(getPerChunkData(undefined)).toEqual([]);
  expect(getPerChunkData([1], 0)).toEqual([]);
});

test('a carousel shows the first in stock, or a random run of what is not out of stock', () => {
  // Odd ids are in stock, 0 is out of stock, and the other even ids are neither, so the two
  // filters give different lists.
  const products = Array.from({ length: 9 }, (_, id) => ({ id, inStock: id % 2 === 1, outStock: id === 0 }));
  const idsOf = (rows: { id: number }[][]) => rows.map(row => row.map(({ id }) => id));
  expect(idsOf(getChunkData(products, 3))).toEqual([[1, 3], [5]]);

  // Ids 1 to 8 are left, so the start is floor(0.5 × (8 − 4)) = 2, and the run is 3 to 6.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.5);
  expect(idsOf(getChunkData(products, 4, false))).toEqual([
    [3, 4],
    [5, 6],
  ]);
  random.mockRestore();

  expect(getChunkData(products, 2, true, 0)).toEqual([products[1], products[3]]);
  expect(getChunkData([{ inStock: false }])).toEqual([]);
});

test('finds an entry by a set field, whether it holds a number or a text', () => {
  // The entries with 0 and '' are there because a field that is falsy never matches, not even when
  // 0 itself is looked for.
  const list = [{ id: 0 }, { id: '' }, {}, { id: '7' }, { id: 7 }];
  expect(getArrayMatchedIndex(list, 7, 'id')).toBe(3);
  expect(getArrayMatchedIndex(list, 0, 'id')).toBe(-1);
  expect(getArrayMatchedIndex(undefined, 7, 'id')).toBeUndefined();
});

test('orders by rank, and leaves the list as it was', () => {
  const list = [
    { displayRank: 3 },
    { id: 'a' },
    { displayRank: 1, id: 'b' },
    { displayRank: null },
    { displayRank: 1 },
  ];
  const [three, a, b, none, one] = list;
  // Missing and null ranks count as the largest number, and the sort is stable, so equal ranks
  // keep their order: b before one.
  expect(sortByRank(list)).toEqual([b, one, three, a, none]);
  expect(list[0]).toBe(three);
});

test('groups by a key or a path, whole numbers first', () => {
  const [a, b, c, d, e] = [
    { brandId: 30, details: { size: 'constructor' } },
    { brandId: 4, details: { size: 'L' } },
    { brandId: 30, details: null },
    { brandId: null, details: { size: 'L' } },
    {},
  ];
  // An object lists keys that are whole numbers first, in rising order, so 4 precedes 30 although
  // 30 was met first.
  expect(Object.entries(groupByKeyName([a, b, c, d, e], 'brandId'))).toEqual([
    ['4', [b]],
    ['30', [a, c]],
    ['null', [d]],
    ['undefined', [e]],
  ]);
  // "constructor" would find an inherited member in a plain object; groups gathered in a Map have
  // no such names.
  expect(Object.entries(groupByKeyName([a, b, c, d, e], 'details.size'))).toEqual([
    ['constructor', [a]],
    ['L', [b, d]],
    ['undefined', [c, e]],
  ]);
});

test('copies and wraps', () => {
  const state = { lines: [{ id: 1 }] };
  const copy = RemoveReference(state);
  expect(copy).toEqual(state);
  expect(copy.lines[0]).not.toBe(state.lines[0]);
  expect(RemoveReference(undefined)).toBeUndefined();
  expect(convertObjectToArray(state)).toEqual([state]);
  expect(convertObjectToArray([state])).toEqual([state]);
  expect(convertObjectToArray(null)).toEqual([]);
});
