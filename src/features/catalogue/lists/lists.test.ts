/*
 * Checks the helpers behind the catalogue's lists: order quantities, card prices, sorting,
 * categories and filters. They are called directly with small literals, without a store or any
 * request. The later tests share one `catalogue` of four products, whose mixed id types, letter
 * cases and gaps decide what is expected. Results are mostly compared as ids joined by blanks, so
 * order and duplicates count as much as membership.
 */
import type { SubCategory } from '@/features/catalogue/types';
import type { Product } from '@/pricing/products/types';

import {
  allSubCategoriesOf,
  categoriesOf,
  GetAllProducts,
  getSelectedCategoryIndex,
  getValidHighlightedSubCategory,
} from './categories';
import { GetCategoryType, handleCategoryFilter } from './categoryTypes';
import { getCalculatedQuantity, getDisplayProductPrice, getProductMinimumQuantity } from './quantities';
import { filterFavorite, filterProductsByKey, getProductsByRouteTypeIdAndSubCategoryId } from './selection';
import {
  GetSortedProducts,
  GetSortedProductsWithFreeProducts,
  SortProductCategories,
  SortSubCategory,
} from './sorting';

const ids = (list: readonly { id: unknown }[]) => list.map(({ id }) => id).join(' ');
const subIds = (list: readonly SubCategory[]) => list.map(({ subCategoryId }) => subCategoryId).join(' ');

// Above a unit of 1 the minimum is raised to whole units: with 4 and 10, ceil(10 / 4) * 4 is 12. A
// minimum of 0 would give 0, so the unit itself is the floor, here 6.
test.each([
  [1, 3, 3],
  [6, 4, 6],
  [5, 10, 10],
  [4, 10, 12],
  [6, 0, 6],
  [undefined, undefined, 1],
])('sold by %s with a minimum of %s, the fewest are %d', (unit, minimum, fewest) => {
  expect(getProductMinimumQuantity(unit, minimum)).toBe(fewest);
});

// A step of 0 has to return the quantity as it is, because dividing by it would give no usable
// number.
test.each([
  [8, 6, 12],
  [2, 3, 3],
  [6, 3, 6],
  [0, 3, 0],
  [5, 0, 5],
])('%d in steps of %d are %d', (quantity, step, raised) => {
  expect(getCalculatedQuantity(quantity, step)).toBe(raised);
});

// A price of 0 counts as no price: it falls through to the fixed one, and then to the product's
// own text, which is shown without being formatted again.
test.each([
  [3, 4.5, '€3'],
  [0, 4.5, '€4.5'],
  [0, undefined, 'own'],
])('a card with the tier price %s and the fixed price %s shows %s', (layered, fixed, shown) => {
  expect(getDisplayProductPrice('own', layered, fixed, amount => `€${amount}`)).toBe(shown);
});

// Capitals sort before small letters, so "Beta" precedes "alpha" from A to Z, and the nameless c
// stays behind both in either direction. An unknown sort type compares nothing and keeps the order
// of the input, b c e. Product a has no displayOrder and d is sold out, so they end the list even
// where their price or name would put them first.
test.each([
  [undefined, 'c b e a d'],
  ['Low-High', 'e b c a d'],
  ['High-Low', 'c b e a d'],
  ['A-Z', 'e b c a d'],
  ['Z-A', 'b e c a d'],
  ['Asc-Desc', 'b c e a d'],
])('sorted by %s, products without a place and those sold out stay last', (sortType, sorted) => {
  // Sorting a frozen array in place throws, so this also proves that the function sorts a copy.
  const products = Object.freeze([
    { id: 'd', displayName: 'Aa', netPriceValue: 1, displayOrder: 1, outStock: true },
    { id: 'a', displayName: 'Ab', netPriceValue: 2 },
    { id: 'b', displayName: 'alpha', netPriceValue: 4, displayOrder: 3 },
    { id: 'c', displayName: '', netPriceValue: 5, displayOrder: 2 },
    { id: 'e', displayName: 'Beta', netPriceValue: 3, displayOrder: 4 },
  ]);
  expect(ids(GetSortedProducts(sortType, products))).toBe(sorted);
});

test('free lines come first', () => {
  const lines = ['a', 'b', 'c', 'd'].map((id, index) => ({ id, isPromotional: index % 2 === 1 }));
  expect(ids(GetSortedProductsWithFreeProducts(lines))).toBe('b d a c');
});

// Names are matched in small letters, so SNACKS finds "Snacks" and potato finds "Potato". Nuts and
// Cookies are not named and go last. An empty or absent list of names leaves the sub-categories as
// they came.
test('categories follow the order that the catalogue names, and the lists of the state stay as they are', () => {
  const order = { SNACKS: ['Tortilla', 'potato'], Drinks: [] };
  const subCategories = ['Potato', 'Nuts', 'Tortilla'].map(en => ({ subCategoryId: en, subCategoryName: { en } }));
  const categories = ['Drinks', 'Cookies', 'Snacks'].map(en => ({
    categoryID: en,
    categoryName: { en },
    subCategories,
  }));

  expect(
    SortProductCategories(order, categories).map(one => `${one.categoryID}: ${subIds(one.subCategories)}`),
  ).toEqual(['Snacks: Tortilla Potato Nuts', 'Drinks: Potato Nuts Tortilla', 'Cookies: Potato Nuts Tortilla']);
  expect(subIds(SortSubCategory({ categoriesSortOrder: order, allSubCategories: subCategories }))).toBe(
    'Tortilla Potato Nuts',
  );
  expect(subIds(subCategories)).toBe('Potato Nuts Tortilla');
});

/**
 * The gaps are deliberate: c is in sub-category 1 only as an alternate, d has no category, type or
 * route type, and the external ids mix texts with a number.
 */
const catalogue: Product[] = [
  { id: 'a', categoryId: '10', subCategoryId: '5', categoryType: 'SNACK', routeTypeId: '1', externalId: '7' },
  { id: 'b', categoryId: 'K7', subCategoryId: '1', categoryType: 'beverage', routeTypeId: '2', externalId: 8 },
  {
    id: 'c',
    categoryId: '2',
    subCategoryId: '5',
    categoryType: 'SNACK',
    routeTypeId: '2',
    alternateSubCategories: [{ subCategoryId: '1' }],
  },
  { id: 'd', categoryId: null, subCategoryId: '9', externalId: '09' },
];

// Site 25 groups by category id, with numeric ids in numeric order, and site 14 by category type.
// Product d, which has neither, adds nothing, not even its sub-category 9.
test('categories and sub-categories are those of the products', () => {
  expect(categoriesOf(catalogue, 25).map(({ categoryID }) => categoryID)).toEqual(['2', '10', 'K7']);
  expect(categoriesOf(catalogue, 14).map(({ categoryID }) => categoryID)).toEqual(['SNACK', 'beverage']);
  expect(subIds(allSubCategoriesOf(catalogue))).toBe('5 1');
});

// Sub-category 5 is the main one of a and c but nobody's alternate, so it is dropped, while 1 is
// an alternate of c.
test('a sub-category is highlighted only as an alternate one', () => {
  const highlighted = [{ subCategoryId: '5' }, { subCategoryId: '1', name: 'New' }];
  const item = { subCategoryId: '1', subCategoryName: 'New', subCategoryImageUrl: '' };
  expect(getValidHighlightedSubCategory(highlighted, catalogue)).toEqual({
    matchedSubCategories: [item],
    displaySubCategories: [{ item }],
  });
});

// The type of an id matters: the number 1 means all products, but the text "1" is a real
// sub-category. Route types are compared strictly as well, so the number 2 finds none of the
// products with "2".
test.each([
  [0, 1, undefined, 'a b c d'],
  [0, '1', undefined, 'b c'],
  [0, '1', 'BEVERAGE', 'b'],
  ['2', '5', undefined, 'c'],
  [2, 0, undefined, ''],
])('route type %j, sub-category %j and type %s hold "%s"', (routeTypeId, subCategoryId, type, held) => {
  expect(ids(getProductsByRouteTypeIdAndSubCategoryId(catalogue, routeTypeId, subCategoryId, type))).toBe(held);
});

test('favourites keep their order, each once', () => {
  const favourites = ['c', 'gone', 'a', 'c'].map(id => ({ id }));
  expect(ids(filterFavorite(catalogue, favourites, 0))).toBe('c a');
  expect(ids(filterFavorite(catalogue, favourites, '1'))).toBe('a');
});

// The number 7 finds the text "7" and the text "8" finds the number 8, but the text "9" does not
// find "09".
test('a number finds its text, and texts only themselves', () => {
  expect(ids(filterProductsByKey(catalogue, 'externalId', [7, '8', '9']))).toBe('a b');
});

// Site 21 ignores the type: the beverage b stays although snacks are asked for.
test.each([
  [14, 'Beverage', 'b'],
  [14, null, 'b c'],
  [21, 'SNACK', 'b c'],
])('in site %d the lines of type %s and route type 2 are "%s"', (siteId, type, kept) => {
  const lines = catalogue.map(product => ({ id: product.id, product }));
  expect(ids(handleCategoryFilter(siteId, lines, type, true, { routeTypeId: '2' }))).toBe(kept);
});

test.each([
  ['14', 'snack', 'snack'],
  ['14', 'beverage,snack', 'CHOSEN'],
  ['14', '', null],
  ['25', 'SNACK', null],
])('in site %s a store of type "%s" browses %s', (siteId, storeType, browsed) => {
  expect(GetCategoryType(siteId, storeType, 'CHOSEN')).toBe(browsed);
});

test('the card for all products is that of the category type, and opens the first page', () => {
  const texts = { OrderView_all_snacks_products_category: 'All snacks' };
  const pictures = { allProductURL: 'all.png', snackProductImageURL: 'snacks.png' };
  expect(GetAllProducts(texts, pictures, 'snack')).toEqual({
    subCategoryId: 0,
    subCategoryName: 'All snacks',
    subCategoryImageUrl: 'snacks.png',
  });
  expect(GetAllProducts(texts, pictures)).toEqual({
    subCategoryId: 0,
    subCategoryName: '',
    subCategoryImageUrl: 'all.png',
  });
  // The id 0 is on neither page, and then the first page is the answer.
  const pages = [[{ subCategoryId: '4' }], [{ subCategoryId: '5' }]];
  expect([0, '5'].map(id => getSelectedCategoryIndex(pages, id))).toEqual([0, 1]);
});
