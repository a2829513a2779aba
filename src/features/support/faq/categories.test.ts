/*
 * Checks which categories a store type gets and in what order.
 */
import { categoriesFor } from './categories';

/**
 * Entries without a displayOrder tie for last place and keep their order from here; the empty tags
 * list admits no store type.
 */
const categories = [
  { id: 'unplaced', tags: ['CE'] },
  { id: 'points', tags: ['mobile', 'CE', 'CEDO'], displayOrder: 10 },
  { id: 'all', displayOrder: 2 },
  { id: 'orders', tags: ['DO', 'CEDO'], displayOrder: 2 },
  { id: 'nobody', tags: [], displayOrder: 1 },
  { id: 'unplaced too' },
];

test.each([
  ['CE', ['all', 'points', 'unplaced', 'unplaced too']],
  ['DO', ['all', 'orders', 'unplaced too']],
  ['CEDO', ['all', 'orders', 'points', 'unplaced too']],
])('what a store of the type %s reads', (storeType, ids) => {
  expect(categoriesFor(categories, storeType).map(({ id }) => id)).toEqual(ids);
});
