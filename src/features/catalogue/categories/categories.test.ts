/*
 * Checks what choosing a category leads to, and which sub-categories a route type shows.
 */
import { type ChoiceSituation, outcomeOfChoice } from './categoryChoice';
import { entriesOnRoute } from './subCategoryEntries';

test.each<[string, Partial<ChoiceSituation>, ReturnType<typeof outcomeOfChoice>]>([
  ['a basket of another category', { basketOf: 'other' }, 'ask'],
  ['the same, from a banner', { basketOf: 'other', isFromBanner: true }, 'ask'],
  ['a category without a suggested order', { hasSuggestedOrder: false }, 'open'],
  ['a banner never fills the basket', { isFromBanner: true }, 'open'],
  ['an empty basket is filled', {}, 'fillWithSuggestedOrder'],
  ['a basket of the category itself is kept', { basketOf: 'chosen' }, 'open'],
  [
    'one of another category is not, where nobody asks',
    { basketOf: 'other', asksBeforeSwitch: false },
    'fillWithSuggestedOrder',
  ],
])('choosing a category: %s', (_, situation, outcome) => {
  // The usual case is an empty basket with a suggested order, which gets filled; each row states
  // only what differs from it.
  const usual = { basketOf: 'none', hasSuggestedOrder: true, asksBeforeSwitch: true, isFromBanner: false } as const;
  expect(outcomeOfChoice({ ...usual, ...situation })).toBe(outcome);
});

test('a route type shows the sub-categories that its products have as their own', () => {
  const entries = [0, '1', '2', '9'].map(subCategoryId => ({ subCategoryId }));
  const products = [
    { id: 1, routeTypeId: 'van', subCategoryId: '1', alternateSubCategories: [{ subCategoryId: '9' }] },
    { id: 2, routeTypeId: 'lorry', subCategoryId: '2' },
  ];
  // The van keeps 0 and 1. Entry 9 is only an alternate sub-category of its product, and 2 belongs
  // to the lorry, so both go.
  expect(entriesOnRoute(entries, products, 'van')).toEqual(entries.slice(0, 2));
  // Route type 0 stands for no restriction: all four entries stay.
  expect(entriesOnRoute(entries, products, 0)).toEqual(entries);
});
