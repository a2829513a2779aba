/*
 * Runs the building and the selection of filters against one small set of products, from the first
 * groups through ticks to the narrowed groups. The first groups are built once and shared by the
 * tests, which works because a change returns new groups. The helpers shorten groups to lines such
 * as '3: bag,can', the type id and then the item ids.
 */
import type { ProductFilterGroup, ProductFilterItem } from '@/filters/filterTypes';
import type { Product } from '@/pricing/products/types';

import { createProductSubCategoryFilterData, getSubCategoryAllFilterData, sortSizeFilter } from './filterGroups';
import {
  CheckFilterChanges,
  clearSelectedFilters,
  filterAllProducts,
  filterProducts,
  getAppliedFiltersCount,
  revertCheckedFilters,
  setSubCategoryFilterSelectedValue,
} from './filterSelection';

/**
 * The products cover the edge cases: b has a sub-brand of 0, an empty package and no stock, c is
 * sold out but shares its brand with a, and e has nothing to filter by.
 */
const products: Product[] = [
  { id: 'a', subCategoryId: '5', brandId: 7, subBrandId: 70, details: { package: 'bag', size: 'Pra Galera' } },
  { id: 'b', subCategoryId: '5', brandId: 3, subBrandId: 0, details: { package: '', size: 'XL' }, outStock: true },
  { id: 'c', subCategoryId: '6', brandId: 7, details: { package: 'can', size: 'Pra Mim' }, outStock: true },
  { id: 'd', subCategoryId: '6', brandId: 9, details: { package: 'can', size: 'Pra Mim' } },
  { id: 'e', subCategoryId: '6', alternateSubCategories: [{ subCategoryId: '8' }], details: { size: null } },
];

const shown = (groups: readonly ProductFilterGroup[] = [], isShown = (_item: ProductFilterItem) => true) =>
  groups.map(({ filterTypeId, items }) => `${filterTypeId}: ${items.filter(isShown).map(({ id }) => id)}`);
const enabled = (groups: ProductFilterGroup[]) => shown(groups, item => item.isInteractionEnable);

const groups = getSubCategoryAllFilterData(products);
/**
 * Flipping an item of the unticked groups selects it, so the same tick given twice would cancel
 * itself.
 */
const ticked = (...ticks: [number, string][]) =>
  revertCheckedFilters(
    groups,
    ticks.map(([filterById, id]) => ({ filterById, item: { id } })),
  );

test('missing values form no item, and sold-out items are disabled where the market asks for it', () => {
  expect(enabled(groups)).toEqual(['1: 3,7,9', '2: 70', '3: bag,can', '4: Pra Galera,XL,Pra Mim']);
  // Brand 3 and size XL come only from b, which is sold out, so they go; brand 7, can and Pra Mim
  // each have another product in stock.
  expect(enabled(getSubCategoryAllFilterData(products, true))).toEqual([
    '1: 7,9',
    '2: 70',
    '3: bag,can',
    '4: Pra Galera,Pra Mim',
  ]);
});

test.each([
  ['Brazil', '4: Pra Mim,Pra Galera,XL'],
  ['Turkey', '4: Pra Galera,XL,Pra Mim'],
] as const)('the sizes of %s', (country, sizes) => {
  expect(shown(sortSizeFilter(groups, country)).at(-1)).toBe(sizes);
});

test('the table has the groups of all products and of each sub-category', () => {
  const table = createProductSubCategoryFilterData(
    ['6', '8', 1, 'null'].map(subCategoryId => ({ subCategoryId })),
    products,
  );
  // Sub-category 1 takes in all products, 'null' gets no entry, and 8 has no group because no
  // product there has a value to filter by.
  expect(table).toEqual({ 0: groups, 1: groups, 6: expect.anything(), 8: [] });
  expect(shown(table[6])).toEqual(['1: 7,9', '3: can', '4: Pra Mim']);
});

// With brand 7 and Pra Mim ticked, the first group leaves a and c and the second only c, while
// matching any tick gives a, c and d, each once.
test.each<[[number, string][], string, string]>([
  [[], 'abcde', 'abcde'],
  [
    [
      [1, '9'],
      [1, '7'],
    ],
    'acd',
    'acd',
  ],
  [
    [
      [1, '7'],
      [4, 'Pra Mim'],
    ],
    'c',
    'acd',
  ],
  [
    [
      [1, '3'],
      [3, 'can'],
      [4, 'Pra Mim'],
    ],
    '',
    'bcd',
  ],
])('the ticks %j keep "%s"; "%s" match any', (ticks, all, any) => {
  const selection = ticked(...ticks);
  const ids = (list: Product[]) => list.map(({ id }) => id).join('');
  expect([ids(filterAllProducts(selection, products)), ids(filterProducts(selection, products))]).toEqual([all, any]);
  expect(getAppliedFiltersCount(selection)).toBe(ticks.length);
  expect(CheckFilterChanges(groups, selection)).toBe(ticks.length > 0);
  expect(clearSelectedFilters(selection)).toEqual(groups);
  expect(getAppliedFiltersCount(groups)).toBe(0);
});

test('after a tick only what is left can be ticked, also when a whole group is gone', () => {
  const selection = ticked([3, 'can']);
  // The tick leaves c and d, neither with a sub-brand, so that group is missing from fresh but
  // stays in narrowed with nothing enabled.
  const fresh = getSubCategoryAllFilterData(filterAllProducts(selection, products));
  const narrowed = setSubCategoryFilterSelectedValue(fresh, selection);
  expect(enabled(narrowed)).toEqual(['1: 7,9', '2: ', '3: can', '4: Pra Mim']);
  expect(CheckFilterChanges(selection, narrowed)).toBe(false);
  // Of brand 7 only the sold-out c is left, so only brand 9 can still be ticked.
  expect(enabled(setSubCategoryFilterSelectedValue(fresh, selection, true))[0]).toBe('1: 9');
});
