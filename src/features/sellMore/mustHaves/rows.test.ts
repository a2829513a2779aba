/*
 * Checks which parts a row shows, by its place, the store's permission and whether it was ordered.
 * The last column names the visible parts.
 */
import { partsOf, Types } from './rows';

// Permissions come in either letter case, or not at all. Inside a group the mark has no say: a CE
// store sees no part there even when it is true.
test.each([
  ['SKU_LIST', 'CE', false, 'tick caption'],
  ['SKU_LIST', 'CE', true, 'tick'],
  ['SKU_LIST', 'cedo', false, 'prices addToBasket'],
  ['SKU_LIST', 'CEDO', true, 'tick'],
  ['SKU_LIST', 'DO', false, ''],
  ['SKU_LIST', undefined, true, 'tick'],
  ['GROUP_LIST', 'ce', false, 'tick caption'],
  ['GROUP_LIST', 'CE', true, 'tick'],
  ['GROUP_LIST', 'CEDO', false, 'caption orderNow'],
  ['GROUP_LIST', 'CEDO', true, 'tick'],
  ['GROUP_LIST', 'DO', false, 'caption'],
  ['GROUP_LIST', 'DO', true, 'tick'],
  ['GROUP_SKU_LIST', 'CE', true, ''],
  ['GROUP_SKU_LIST', 'CEDO', true, 'prices addToBasket'],
  ['GROUP_SKU_LIST', 'DO', false, 'prices'],
] as const)('a row of %s for a %s store, ordered %s: %s', (type, permission, orderPurchased, shown) => {
  // Names are joined in the order in which `partsOf` returns them, so reordering its keys fails
  // these cases.
  const parts = Object.entries(partsOf(Types[type], permission, { orderPurchased }));
  expect(parts.flatMap(([name, isShown]) => (isShown ? name : [])).join(' ')).toBe(shown);
});

test('what is out of stock has its prices and no way into the basket', () => {
  const parts = partsOf(Types.SKU_LIST, 'CEDO', { orderPurchased: false, outStock: true });
  expect(parts).toMatchObject({ prices: true, addToBasket: false });
});
