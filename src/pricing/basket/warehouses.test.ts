/*
 * Checks how a store's split rule is chosen, how that rule divides a basket, and what the division
 * then means for prices, taxes, minimum orders and order ids. Small line builders feed
 * `splitOrder`, and its results go into the later tests as real split details rather than
 * handwritten ones. Two of those results are computed once at module level and shared, so a change
 * in `splitOrder` can also fail the tests of prices, warehouses, eco tax and order ids.
 */
import { CountrySiteId, type SiteId } from '@/config/markets';

import type { CartItem, SplitOrderDetails, SplitRule } from './types';
import {
  CheckIfIncludeEcoTax,
  CheckIsExternalRequest,
  generateSplitDecisionRule,
  getMOAValue,
  getOrderIdWithData,
  getOrderWareHouseType,
  getProductPrice,
  getWarehouse,
  IsExternalOrder,
  splitOrder,
} from './warehouses';

const internal = { locationType: 'Internal', locationId: 'I1' };
const external = { locationType: 'External', locationId: 'E1' };

/**
 * The postal rule stands last and names the same warehouses as 'both', so the first case passes
 * only if a postal code match outranks position in the list.
 */
const rules: SplitRule[] = [
  { splitDecisionObjId: 'general', postalCode: '', generalRule: 'Y', internalWareHouse: 'Y', externalWareHouse: 'Y' },
  {
    splitDecisionObjId: 'general internal',
    postalCode: '',
    generalRule: 'Y',
    internalWareHouse: 'Y',
    externalWareHouse: 'N',
  },
  { splitDecisionObjId: 'both', postalCode: '', internalWareHouseId: 'I1', externalWareHouseId: 'E1' },
  { splitDecisionObjId: 'external', postalCode: '', internalWareHouseId: null, externalWareHouseId: 'E1' },
  { splitDecisionObjId: 'postal', postalCode: '08001', internalWareHouseId: 'I1', externalWareHouseId: 'E1' },
];

// The last store has just an external warehouse that no rule names. General rules are searched
// only for stores with an internal warehouse, so it ends with undefined rather than 'general'.
test.each([
  { name: 'its postal code', store: { location: [internal, external], postalCode: '08001' }, rule: 'postal' },
  { name: 'its two warehouses', store: { location: [external, internal], postalCode: '1' }, rule: 'both' },
  { name: 'its one warehouse', store: { location: [external], postalCode: '1' }, rule: 'external' },
  {
    name: 'a general rule',
    store: { location: [{ ...internal, locationId: 'I9' }, external], postalCode: '1' },
    rule: 'general',
  },
  {
    name: 'a general rule for one warehouse',
    store: { location: [internal], postalCode: '1' },
    rule: 'general internal',
  },
  { name: 'no rule', store: { location: [{ ...external, locationId: 'E9' }], postalCode: '1' }, rule: undefined },
])('a store takes $name', ({ store, rule }) => {
  expect(generateSplitDecisionRule(rules, store)?.splitDecisionObjId).toBe(rule);
});

const line = (id: string, categoryType: string, quantity: number, warehouse = ''): CartItem => ({
  id,
  item: { categoryType, warehouse },
  quantity,
});
/**
 * The threshold of 4 decides most cases below: 3 juices plus 1 free one reach it exactly and split
 * the basket, while 3 alone do not.
 */
const mixed: SplitRule = { split: 'Y', type: 'Internal,External', hasMoreThanBeverage: 4 };
const snack = line('S', 'snack', 3);
const juice = (quantity: number) => line('J', 'Beverage', quantity, 'external');

// Free beverages count only beside a beverage line, so a snack with 9 free ones has 0 units and
// stays whole. An undefined threshold lets a mixed basket split at a single unit.
test.each<[string, CartItem[], SplitRule | null, number, Partial<SplitOrderDetails>]>([
  ['no rule', [snack, juice(9)], null, 9, { isSplit: false, isExternal: false, beverages: null }],
  ['enough with a free beverage', [snack, juice(3)], mixed, 1, { isSplit: true, isExternal: false, foods: [snack] }],
  ['too few beverages', [snack, juice(3)], mixed, 0, { isSplit: false, isExternal: false, hasMoreThanBeverage: false }],
  ['beverages alone', [juice(5)], mixed, 0, { isSplit: false, isExternal: true, hasMoreThanBeverage: true }],
  ['too few beverages alone', [juice(3)], mixed, 0, { isExternal: false, externalBeveragesQuantityCount: 3 }],
  ['free beverages alone', [snack], mixed, 9, { isSplit: false, externalBeveragesQuantityCount: null }],
  ['an external rule', [snack, juice(9)], { type: 'External', split: 'N' }, 0, { isSplit: false, isExternal: true }],
  ['a rule without a threshold', [snack, juice(1)], { ...mixed, hasMoreThanBeverage: undefined }, 0, { isSplit: true }],
])('%s', (_name, lines, rule, freeBeverages, details) => {
  expect(splitOrder(lines, rule, freeBeverages)).toMatchObject(details);
});

/**
 * Four juices meet the threshold beside snacks, which gives two orders: `isSplit` is true and
 * `isExternal` false.
 */
const split = splitOrder([snack, juice(4)], mixed, 0);
/**
 * Holds split details, not a boolean: five juices without snacks stay one order that goes to the
 * external warehouse.
 */
const isExternal = splitOrder([juice(5)], mixed, 0);

test('each line has its amount from the warehouse that delivers it', () => {
  const from = (type: string | undefined, categoryType: string, details = split) =>
    getProductPrice({ splitOrderDetails: details }, 'in', 'ex', categoryType, { type });
  expect([from('Internal,External', 'SNACK'), from('External,Internal', 'beverage')]).toEqual(['in', 'ex']);
  // A rule with a single warehouse decides regardless of category, and a rule without a type falls
  // back to the internal value.
  expect([from('External', 'SNACK'), from('Internal', 'BEVERAGE'), from(undefined, 'BEVERAGE')]).toEqual([
    'ex',
    'in',
    'in',
  ]);
  expect(getProductPrice(null, 'in', 'ex', 'BEVERAGE', mixed)).toBe('in');
});

test('the warehouse of an order', () => {
  expect(getOrderWareHouseType({ splitOrderDetails: split }, 'Internal', mixed)).toBe('Internal');
  expect(getOrderWareHouseType({ splitOrderDetails: split }, 'External', mixed)).toBe('External');
  // Asking for the internal warehouse still gives the external one, because the whole basket goes
  // there.
  expect(getOrderWareHouseType({ splitOrderDetails: isExternal }, 'Internal', mixed)).toBe('External');
  const isExternalIn = (siteId: SiteId, rule?: SplitRule) =>
    IsExternalOrder({ cartType: 'beverage', splitOrderDetails: isExternal }, 'Internal', rule, siteId);
  // The first market decides by the beverage cart type and needs no rule; the second depends on
  // its rule, so the same basket turns false without one.
  expect([
    isExternalIn('14'),
    isExternalIn('13', mixed),
    isExternalIn('13'),
    isExternalIn(CountrySiteId.Poland, mixed),
  ]).toEqual([true, true, false, false]);
});

test('free goods are worth their eco tax where the internal warehouse delivers', () => {
  expect(CheckIfIncludeEcoTax(mixed, null, 'BEVERAGE')).toBe(true);
  expect(CheckIfIncludeEcoTax(mixed, split, 'snack')).toBe(true);
  expect(CheckIfIncludeEcoTax(mixed, split, 'BEVERAGE')).toBe(false);
  // Even a snack is refused here, since the basket is external without being split.
  expect(CheckIfIncludeEcoTax(mixed, isExternal, 'SNACK')).toBe(false);
  expect([undefined, {}, { type: 'External' }].map(rule => CheckIfIncludeEcoTax(rule, null, 'SNACK'))).toEqual(
    Array(3).fill(false),
  );
});

test('the store’s warehouses and smallest orders', () => {
  expect([getWarehouse([external, internal]), getWarehouse([external]), getWarehouse([])]).toEqual([
    'Internal,External',
    'External',
    'Internal',
  ]);
  expect([CheckIsExternalRequest([internal], true), CheckIsExternalRequest([external], true)]).toEqual([false, true]);
  const store = { internalMOA: '150.75' };
  // The decimals are cut, not rounded, so 150.75 gives 150. A missing amount and an unknown
  // warehouse both give 0.
  expect(['Internal', 'External', 'Other'].map(warehouse => getMOAValue(store, warehouse))).toEqual([150, 0, 0]);
});

test('order ids and the lines of each', () => {
  const lines = [snack, juice(4)];
  const basket = { productsData: lines, splitOrderDetails: split };
  const ids = (rule: SplitRule | null, internalIds: string, externalIds: string, details = basket) =>
    getOrderIdWithData(rule, details, internalIds, externalIds).map(({ orderId, products }) => [
      orderId,
      products?.map(({ id }) => id).join(''),
    ]);
  expect(ids(null, '1', '')).toEqual([['1', 'SJ']]);
  // Two ids in one text are paired by position: the first takes the foods, the second the
  // beverages.
  expect(ids(mixed, '1,2', '')).toEqual([
    ['1', 'S'],
    ['2', 'J'],
  ]);
  expect(ids(mixed, '1', '2')).toEqual([
    ['1', 'S'],
    ['2', 'J'],
  ]);
  // An undivided basket takes its lines from `foods` of the split details, not from
  // `productsData`, hence J without S.
  expect(ids(mixed, '', '7', { productsData: lines, splitOrderDetails: isExternal })).toEqual([['7', 'J']]);
});
