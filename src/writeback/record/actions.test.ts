import { prepareActions } from './actions';

const catalogue = [
  { externalId: 'crisps', outStock: false },
  { externalId: 'cola', outStock: false },
  { externalId: 'nuts', outStock: false },
  { externalId: 'tea', outStock: true },
  { externalId: 'gum' },
];
const suggested = ['gone', 'crisps', 'tea', 'cola', 'nuts', 'gum'].map((productId, displayRank) => ({
  productId,
  displayRank,
  suggestedUnits: 8,
}));
const line = (externalId: string, quantity: number, displayRank?: number) => ({
  item: { externalId },
  quantity,
  displayRank,
});

test.each([
  {
    lines: [line('water', 1), line('cola', 10, 3), line('crisps', 8, 1)],
    isSuggested: true,
    told: 'unauthorized gone 0, purchase1 crisps 8, oos tea 0, purchase cola 10, delete nuts 8, add water 1',
  },
  {
    lines: [line('gum', 8, 5), line('tea', 8, 2)],
    isSuggested: true,
    told: 'unauthorized gone 0, delete crisps 8, oos tea 0, add tea 8, delete cola 8, delete nuts 8, add gum 8',
  },
  { lines: [line('nuts', 8), line('crisps', 2)], isSuggested: false, told: 'add nuts 8, add crisps 2' },
])('$told', ({ lines, isSuggested, told }) => {
  const actions = prepareActions(catalogue, lines, suggested, '7', isSuggested);
  expect(actions.map(({ actionName, productId, qty }) => `${actionName} ${productId} ${qty}`).join(', ')).toBe(told);
});
