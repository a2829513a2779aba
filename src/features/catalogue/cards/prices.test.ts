/*
 * Checks which unit price a card falls back to, and when an amount is formatted.
 */
import { formatValue, getProductUnitPrice } from './prices';

const format = (price: number | null | undefined) => `$${price ?? ''}`;

// Zero counts as missing: 0 and 12.5 give $12.5, while undefined and 0 fall through to 20.
test.each([
  [8, 12.5, 20, '$8'],
  [0, 12.5, 20, '$12.5'],
  [undefined, 0, 20, '$20'],
  [undefined, undefined, undefined, '$'],
])('of the unit prices %p, %p and %p the card shows %s', (first, second, price, shown) => {
  expect(getProductUnitPrice(first, second, price, format)).toBe(shown);
});

test('an amount is formatted only for a currency with a symbol', () => {
  expect(formatValue({ currencySymbol: '$' }, 3, format)).toBe(' $3');
  expect(formatValue({}, 3, format)).toBe(3);
});
