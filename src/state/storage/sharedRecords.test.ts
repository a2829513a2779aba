/*
 * Sends a basket through `stringifyShared` and `parseShared` and expects it back whole, from the
 * shared form and from plain JSON.
 */
import { parseShared, stringifyShared } from './sharedRecords';

test('a product that several lines name is written once, and comes back in all of them', () => {
  // JSON escapes the line breaks inside texts, so the one real line break is that before the table
  // of shared records.
  const crisps = { id: 1, name: 'Crisps\npaprika', gift: { product: { id: 2 } } };
  const basket = {
    note: 'a\nb',
    lines: [{ item: crisps }, { item: null }, { item: { id: 3 } }],
    priced: [{ product: crisps }],
  };

  const text = stringifyShared(basket);

  expect(text.match(/Crisps/g)).toHaveLength(1);
  expect(parseShared(text)).toEqual(basket);
  expect(parseShared(JSON.stringify(basket))).toEqual(basket);
});
