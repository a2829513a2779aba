/*
 * Checks what `writeBack` reports to `track` once an order has ended, for split orders and for one
 * that emptied the stock. `track` is mocked, so the tests read the payload from its last call and
 * nothing is sent.
 */
import type { PlaceOrderResult } from '@/features/orders/placing/types';
import { track } from '@/writeback/track';

import { writeBack } from './writeBack';

// Jest hoists these mocks above the imports, so `writeBack` already loads with them in place.
jest.mock('@/writeback/track', () => ({ track: jest.fn(async () => '') }));
// The `require` sits inside the factory because hoisted code cannot use the file's imports.
jest.mock('expo-crypto', () => ({ getRandomBytes: require('node:crypto').randomBytes }));

const placed = { success: true, msg: '', estimatedPoints: 0 } as const;

// Three endings: both parts placed, the second part missing, and nothing placed. A part without an
// id, whether empty or absent, is expected to report as '0'.
test.each<[PlaceOrderResult, string[]]>([
  [{ ...placed, internalOrderIds: '71', externalOrderIds: '72' }, ['71', '72']],
  [{ ...placed, internalOrderIds: '71', externalOrderIds: '', missingPart: 'External' }, ['71', '0']],
  [{ success: false, estimatedPoints: null }, ['0', '0']],
])('the parts of a split order that ends as %j report as %j', async (result, [foodId, drinkId]) => {
  const foods = [{ item: { externalId: 'crisps' }, quantity: 2, displayRank: 0 }];
  const beverages = [{ item: { externalId: 'cola' }, quantity: 3, displayRank: null }];

  await writeBack({
    result,
    storeId: '100',
    customer: { id: 'c', phone: '555' },
    order: { choices: '', isPaidByCard: false, points: 0, amount: 0, hasSplitRule: true, lines: [foods, beverages] },
    isAsFirstChosen: false,
    catalogue: [],
    recommendations: [{ batchId: 'b1', productId: 'gone', suggestedUnits: 4, displayRank: 1 }],
  });

  // 'gone' was recommended but is neither ordered nor in the catalogue, and is expected under the
  // id of the first part. `toMatchObject` allows extra fields but compares array lengths, so a
  // surplus action would fail.
  expect(jest.mocked(track).mock.lastCall?.[0]).toMatchObject({
    userId: '555',
    batchId: 'b1',
    traits: {
      originalRecommendation: [{ productId: 'gone', suggestedUnits: '4' }],
      actions: [
        { id: foodId, actionName: 'add', productId: 'crisps' },
        { id: foodId, actionName: 'unauthorized', productId: 'gone' },
        { id: drinkId, actionName: 'add', productId: 'cola' },
      ],
    },
  });
});

// The catalogue already marks the product as out of stock, yet two were ordered and two suggested.
// The expected action is a purchase of '2', so the order has to count before the stock flag.
test('an order that took the last pieces, and was found later, reports them as bought', async () => {
  const lines = [[{ item: { externalId: 'crisps' }, quantity: 2, displayRank: 0 }]];
  await writeBack({
    result: { ...placed, internalOrderIds: '71', externalOrderIds: '' },
    storeId: '100',
    order: { choices: '', isPaidByCard: false, points: 0, amount: 0, hasSplitRule: false, lines },
    isAsFirstChosen: false,
    catalogue: [{ id: 1, externalId: 'crisps', outStock: true }],
    recommendations: [{ batchId: 'b1', productId: 'crisps', suggestedUnits: 2, displayRank: 0 }],
  });
  expect(jest.mocked(track).mock.lastCall?.[0]).toMatchObject({
    traits: { actions: [{ id: '71', actionName: 'purchase1', productId: 'crisps', qty: '2' }] },
  });
});
