import { CountrySiteId, type Market } from '@/config/markets';
import { updateCartAction, updateFreeProductsFromYListPromotionCartAction } from '@/features/basket/actions';
import { noSummary } from '@/features/basket/initialState';
import { item, run, shop } from '@/features/basket/testShop';
import type { Store, StoreLocation } from '@/features/session/types';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';

import { cutOffTimes, isEstimateOver, obstacleOf, withMovedDelivery } from './delivery';
import { defaultMode, paymentTypesOf } from './payment';
import { pointsText, splitPointsText, totalsForPoints } from './points';
import { splitOrderParts, summaryRows } from './summary';

const stateOf = (market: Market, changes: Parameters<typeof createTestStore>[0]) => {
  setMarket(market);
  return createTestStore(changes).getState();
};
const basketOf = (lines: Record<string, number>) =>
  run(shop, ...Object.entries(lines).map(([id, quantity]) => updateCartAction({ id, item: item(id), quantity })));
const warehouses: StoreLocation[] = [
  { locationId: 'W', locationType: 'Internal' },
  { locationId: 'X', locationType: 'External' },
];

test.each<[Market, string | undefined, string, boolean, string[]]>([
  ['Mexico', undefined, 'N', false, ['Credit', 'Cash']],
  ['Mexico', 'ZA01', 'y', false, ['Cash']],
  ['Mexico', 'Z150', 'N', false, ['Cash']],
  ['Mexico', 'ZA01', 'N', true, ['Cash']],
  ['Poland', undefined, 'N', false, ['Cash']],
])('%s, terms %s, block %s, warning %s: %j', (market, paymentsTermCode, block, warning, types) => {
  const state = stateOf(market, {
    user: { paymentTypes: ['Credit', 'Cash'] },
    store: { currentStore: { paymentsTermCode } },
    order: { orderCredit: { block } },
  });
  expect(paymentTypesOf(state, warning)).toEqual(types);
});

test.each<[Partial<Store>, string]>([
  [{}, 'OFFLINE'],
  [{ lastOrderPaymentMethod: 'CARD' }, 'ONLINE'],
  [{ lastOrderPaymentMethod: 'COD', paymentsTermCode: 'ZA01' }, 'ONLINE'],
])('%j starts with %s', (store, mode) => {
  expect(defaultMode(store)).toBe(mode);
});

test.each<[Market, object | null, string | undefined]>([
  ['Colombia', { external: { deliveryDate: '2030-01-02' } }, 'noDeliveryDate'],
  ['NewZealand', null, undefined],
  ['Spain', { external: { cutoffTime: '18:00' } }, undefined],
  ['Brazil', { internal: { deliveryDate: '2030-01-02' } }, 'noRouteType'],
])('%s with the estimate %j meets %s', (market, estimate, obstacle) => {
  setMarket(market);
  expect(obstacleOf(estimate)).toBe(obstacle);
});

test('each warehouse has its cut-off, unless there is only one', () => {
  const estimate = { internal: { cutoffTime: '10:00' }, external: { cutoffTime: '12:00' } };
  expect(cutOffTimes(estimate, warehouses)).toEqual({ Internal: '10:00', External: '12:00' });
  expect(cutOffTimes(estimate, warehouses.slice(1))).toEqual({ Internal: '12:00', External: '12:00' });
  expect(cutOffTimes(estimate, null)).toEqual({});
});

test.each([
  ['11:59', '2030-01-02', ['2030-01-05', '2030-01-02']],
  ['12:01', '2030-01-02', undefined],
  ['11:59', '2030-01-05', undefined],
])('at noon, a cut-off at %s and a visit on %s give %j', (cutoffTime, nextVisitDate, days) => {
  const basket = basketOf({ crisps: 1 });
  const reward = { id: 'r_1', item: { id: 'r_1', isRewardProduct: true }, quantity: 1 };
  const state = stateOf('Chile', {
    productCart: { ...basket, productsData: [reward, ...basket.productsData] },
    order: { estimatedDeliveryDate: { internal: { cutoffTime, deliveryDate: '2030-01-05' } } },
    product: { categoriesLoadedFromAPI: ['van', 'other'].map(routeTypeId => ({ routeTypeId, nextVisitDate })) },
  });
  expect(withMovedDelivery(state, new Date(2030, 0, 1, 12))?.map(each => each.nextVisitDate)).toEqual(days);
});

test.each([
  ['before it', '10:00', '11:59', false],
  ['over it', '10:00', '12:01', true],
  ['after it', '12:01', '23:59', false],
  ['over the next one', '12:01', '36:01', true],
])('an estimate that was held %s, from %s to %s, is over: %s', (_, from, to, isOver) => {
  const at = (time: string) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return new Date(2030, 0, 1, hours, minutes);
  };
  expect(isEstimateOver({ external: { cutoffTime: '12:00' } }, at(from), at(to))).toBe(isOver);
});

test.each<[Market, Record<string, number>, number | null, number | null]>([
  ['Spain', { crisps: 1, cola: 3 }, 10, 60],
  ['Spain', { cola: 3 }, null, 60],
  ['Colombia', { crisps: 1 }, 11, null],
  ['Poland', { crisps: 1, cola: 1 }, 10, null],
])('%s earns points for %j on %s and %s', (market, lines, internalTotalPrice, externalTotalPrice) => {
  const state = stateOf(market, {
    productCart: basketOf(lines),
    store: { currentStore: { location: warehouses } },
    product: { productPointsEligibleCategory: 'SNACK' },
  });
  expect(totalsForPoints(state)).toEqual({ internalTotalPrice, externalTotalPrice });
});

test('the points stand once in their text', () => {
  const wording = (text: string) => ({
    texts: namedTexts({
      CheckoutView_Points_Earned_After_Delivery: text,
      Checkout_Points_After_Delivery: '{totalPoints} in all',
    }),
    pointFormat: String,
    languageCode: 'en',
    hasBadge: false,
  });
  const placed = wording('Earn {points}points');
  expect([
    pointsText(7, placed),
    pointsText(7, { ...placed, hasBadge: true }),
    pointsText(7, { ...placed, promoPoints: 40 }),
    splitPointsText(7, placed),
    splitPointsText(7, wording('points')),
  ]).toEqual(['Earn 7 points', 'Earn points', '47 in all', 'Earn 7 points', '7 points']);
});

test.each<[Market, string[]]>([
  ['Brazil', ['Sub_Total $9']],
  ['Mexico', ['Sub_Total $10', 'Returns - $2', 'Tax $0', 'IEPS $0']],
  ['Poland', ['Sub_Total $10', 'Returns - $2', 'Sugar_Levy $1']],
])("%s's rows", (market, rows) => {
  const summary = {
    ...noSummary.checkoutSummary,
    subTotal: 10,
    returnAmount: 2,
    sugarLevy: 1,
    totalTax: 0,
    finalAmount: 9,
  };
  const settings = { siteId: CountrySiteId[market], showDeposits: false, hasRewards: false, texts: namedTexts() };
  const written = summaryRows(summary, { ...settings, currencyFormat: amount => `$${amount}` });
  expect(written.map(({ title, value }) => `${title.replace(/^\w+?_/, '')} ${value}`)).toEqual(rows);
});

test('a part of a split order counts its free goods, and has the one that was chosen', () => {
  const selectedFreeProducts = [{ product: { id: 'nuts', quantity: 1 }, freeProductQty: 1, promoId: 'choice' }];
  const choice = updateFreeProductsFromYListPromotionCartAction({ selectedFreeProducts });
  const parts = splitOrderParts(run(basketOf({ crisps: 5, cola: 4 }), choice));
  expect(parts.map(({ quantity }) => quantity)).toEqual([6, 6]);
  expect(parts.map(({ freeProducts }) => freeProducts.map(({ product }) => product.id))).toEqual([['nuts'], []]);
});
