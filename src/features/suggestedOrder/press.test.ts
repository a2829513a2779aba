import { item } from '@/features/basket/testShop';

import { outcomeOfPress, type Press, type Situation } from './press';

const crisps = { id: 'crisps', product: item('crisps'), quantity: 2, displayRank: 2 };
const cola = { id: 'cola', product: item('cola'), quantity: 1, displayRank: 1 };
const entry = {
  category: { routeTypeId: '1' },
  order: { items: [crisps], totalQuantity: 2, finalAmount: 22 },
  isAtLeastOneInBasket: false,
};

const Spain = { isTurkey: false, isMexico: false, usesRouteTypes: false, categoryCount: 0 };
const Chile = { ...Spain, usesRouteTypes: true, categoryCount: 2 };
const markets = {
  Spain,
  Chile,
  Turkey: { ...Spain, isTurkey: true },
  Mexico: { ...Chile, isMexico: true },
  'Chile with one category': { ...Chile, categoryCount: 1 },
};

function press(market: keyof typeof markets, pressed: Press, basket = {}, lines = [crisps, cola]) {
  const outcome = outcomeOfPress(pressed, {
    market: markets[market],
    basket: { productsCount: 0, isSoProductsAlreadyInBasket: false, ...basket },
    lines: Object.freeze(lines),
  });
  return [outcome.kind, ...('lines' in outcome ? outcome.lines.map(({ id }) => id) : [])].join(' ');
}

test.each<[keyof typeof markets, Press, Partial<Situation['basket']>, string]>([
  ['Spain', {}, { cartType: 'BEVERAGE' }, 'add cola crisps'],
  ['Spain', {}, { isSoProductsAlreadyInBasket: true }, 'askRepeat cola crisps'],
  ['Spain', { suggestedOrder: entry }, {}, 'add cola crisps'],
  ['Turkey', {}, {}, 'add crisps'],
  ['Turkey', {}, { cartType: 'snack', isSoProductsAlreadyInBasket: true }, 'add crisps'],
  ['Turkey', { isBeverage: true }, {}, 'add cola'],
  ['Turkey', { isBeverage: true }, { cartType: 'SNACK' }, 'askOtherCategory'],
  ['Turkey', {}, { cartType: 'BEVERAGE' }, 'askOtherCategory'],
  ['Turkey', { newOrder: true }, { cartType: 'BEVERAGE' }, 'replace crisps'],
  ['Mexico', {}, {}, 'add cola crisps'],
  ['Mexico', { suggestedOrder: entry }, { selectedRouteTypeId: '2' }, 'fillCategory'],
  ['Mexico', { suggestedOrder: entry }, { selectedRouteTypeId: '1', productsCount: 1 }, 'fillCategory'],
  ['Mexico', { suggestedOrder: entry }, { selectedRouteTypeId: '2', productsCount: 1 }, 'askSwitch'],
  ['Mexico', { suggestedOrder: entry }, { routeTypeId: '1', productsCount: 1 }, 'fillCategory'],
  ['Mexico', { suggestedOrder: entry }, { routeTypeId: '2', productsCount: 1 }, 'askSwitch'],
  ['Mexico', { suggestedOrder: entry }, { selectedRouteTypeId: '1', routeTypeId: '2', productsCount: 1 }, 'askSwitch'],
  ['Mexico', { suggestedOrder: { ...entry, isAtLeastOneInBasket: true } }, { productsCount: 1 }, 'openBasket'],
  ['Chile', { suggestedOrder: entry }, {}, 'pickCategory'],
  ['Chile', { suggestedOrder: entry, isPicked: true }, {}, 'fillCategory'],
  ['Chile with one category', { suggestedOrder: entry }, {}, 'fillCategory'],
])('%s, row %#', (market, pressed, basket, outcome) => {
  expect(press(market, pressed, basket)).toBe(outcome);
});

test('without lines only Turkey says so, and gives up no basket for them', () => {
  expect(press('Spain', {}, {}, [])).toBe('nothing');
  expect(press('Turkey', { isBeverage: true, newOrder: true }, { cartType: 'SNACK' }, [crisps])).toBe('sayNone');
});
