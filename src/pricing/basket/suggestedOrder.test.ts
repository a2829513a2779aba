/*
 * Checks the sorting, counting and limiting of suggested products.
 */
import { GetSuggestedOrderProducts, getLimitedSuggestedOrderProducts } from './suggestedOrder';

/**
 * A function, because one of the tested calls reorders its argument and each test needs a fresh
 * list.
 */
const lines = () => [
  { displayRank: 3, quantity: 1, herosFlag: 'Y' },
  { displayRank: 1, quantity: 2, herosFlag: 'Y' },
  { displayRank: 2, quantity: 3, herosFlag: 'N' },
];
const ranks = (list: { displayRank: number }[]) => list.map(({ displayRank }) => displayRank);

test('sorts the list itself, and counts its units', () => {
  const products = lines();
  expect(GetSuggestedOrderProducts(products)).toEqual({ products, totalQty: 6 });
  expect(ranks(products)).toEqual([1, 2, 3]);
  expect(GetSuggestedOrderProducts(undefined)).toEqual({ products: [], totalQty: 0 });
});

test('the first hero products', () => {
  // Ranks 1 and 3 are heroes, and the limit of 1 keeps the first.
  expect(ranks(getLimitedSuggestedOrderProducts(lines(), 1))).toEqual([1]);
});
