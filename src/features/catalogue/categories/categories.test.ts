import { type ChoiceSituation, outcomeOfChoice } from './categoryChoice';
import { entriesOnRoute } from './subCategoryEntries';

const sweets = { routeTypeId: '2', name: 'Dulces' };
const ofSnacks = { productsCount: 3, routeTypeId: '1', selectedCategoryType: 'Botanas' };
const ofSweets = { productsCount: 3, routeTypeId: '2', selectedCategoryType: 'DULCES' };
const suggestedOrder = { isAtLeastOneInBasket: false };

test.each<[string, Partial<ChoiceSituation>, ReturnType<typeof outcomeOfChoice>]>([
  ['its suggested order is begun', { basket: ofSnacks, suggestedOrder: { isAtLeastOneInBasket: true } }, 'open'],
  ['a basket of another category', { basket: ofSnacks, suggestedOrder }, 'ask'],
  ['the same, from a banner', { basket: ofSnacks, isFromBanner: true }, 'ask'],
  ['another category, but an empty basket', { basket: { ...ofSnacks, productsCount: 0 } }, 'selectAndOpen'],
  ['a market that does not ask', { basket: ofSnacks, asksBeforeSwitch: false }, 'selectAndOpen'],
  ['a banner never fills the basket', { suggestedOrder, isFromBanner: true }, 'selectAndOpen'],
  ['an empty basket is filled', { suggestedOrder }, 'fillWithSuggestedOrder'],
  ['a basket of the same route is kept', { basket: ofSweets, suggestedOrder }, 'selectAndOpen'],
  ['so is one without a category', { basket: { productsCount: 3, routeTypeId: '1' }, suggestedOrder }, 'selectAndOpen'],
  [
    'unasked, another route is not',
    { basket: ofSnacks, suggestedOrder, asksBeforeSwitch: false },
    'fillWithSuggestedOrder',
  ],
])('choosing a category: %s', (_, situation, outcome) => {
  const usual = { basket: { productsCount: 0 }, asksBeforeSwitch: true, isFromBanner: false };
  expect(outcomeOfChoice(sweets, { ...usual, ...situation })).toBe(outcome);
});

test('a route type shows the sub-categories that its products have as their own', () => {
  const entries = [0, '1', '2', '9'].map(subCategoryId => ({ subCategoryId }));
  const products = [
    { id: 1, routeTypeId: 'van', subCategoryId: '1', alternateSubCategories: [{ subCategoryId: '9' }] },
    { id: 2, routeTypeId: 'lorry', subCategoryId: '2' },
  ];
  expect(entriesOnRoute(entries, products, 'van')).toEqual(entries.slice(0, 2));
  expect(entriesOnRoute(entries, products, 0)).toEqual(entries);
});
