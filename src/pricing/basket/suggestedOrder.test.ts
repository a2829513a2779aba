import { getLimitedSuggestedOrderProducts } from './suggestedOrder';

const lines = () => [
  { displayRank: 3, quantity: 1, herosFlag: 'Y' },
  { displayRank: 1, quantity: 2, herosFlag: 'Y' },
  { displayRank: 2, quantity: 3, herosFlag: 'N' },
];
const ranks = (list: { displayRank: number }[]) => list.map(({ displayRank }) => displayRank);

test('the first hero products', () => {
  expect(ranks(getLimitedSuggestedOrderProducts(lines(), 1))).toEqual([1]);
});
