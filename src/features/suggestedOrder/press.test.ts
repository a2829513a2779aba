/*
 * Checks what a press leads to in each market. The markets are spread from one another, so each
 * names just what sets it apart. An outcome is flattened to its kind and the ids of its lines,
 * which lets one string check both the choice and the order of lines.
 */
import { item } from '@/features/basket/testShop';

import { outcomeOfPress, type Press } from './press';

/**
 * Ranked after the cola but listed before it by default, so `add cola crisps` shows that the lines
 * were sorted.
 */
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

function press(market: keyof typeof markets, pressed: Press, lines = [crisps, cola]) {
  // The frozen list makes an in-place sort throw, as the lines stand for state of the store.
  const outcome = outcomeOfPress(pressed, { market: markets[market], lines: Object.freeze(lines) });
  return [outcome.kind, ...('lines' in outcome ? outcome.lines.map(({ id }) => id) : [])].join(' ');
}

// Spain ignores the category's order because it doesn't use route types. Chile asks which category
// is meant when it has two, but fills at once when it has one or the category was picked.
test.each<[keyof typeof markets, Press, string]>([
  ['Spain', {}, 'add cola crisps'],
  ['Spain', { suggestedOrder: entry }, 'add cola crisps'],
  ['Turkey', {}, 'add crisps'],
  ['Turkey', { isBeverage: true }, 'add cola'],
  ['Mexico', {}, 'add cola crisps'],
  ['Mexico', { suggestedOrder: entry }, 'fillCategory'],
  ['Mexico', { suggestedOrder: { ...entry, isAtLeastOneInBasket: true } }, 'openBasket'],
  ['Chile', { suggestedOrder: entry }, 'pickCategory'],
  ['Chile', { suggestedOrder: entry, isPicked: true }, 'fillCategory'],
  ['Chile with one category', { suggestedOrder: entry }, 'fillCategory'],
])('%s, row %#', (market, pressed, outcome) => {
  expect(press(market, pressed)).toBe(outcome);
});

test('without lines only Turkey says so', () => {
  expect(press('Spain', {}, [])).toBe('nothing');
  // Crisps are no beverage, so the filter leaves no line although the list isn't empty.
  expect(press('Turkey', { isBeverage: true }, [crisps])).toBe('sayNone');
});
