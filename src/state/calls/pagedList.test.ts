/*
 * Pins which entries of a further page `withPage` adds to a held list with the ids 1 and 2. Only
 * held ids count, so a repeat within the page stays, as do entries without an id.
 */
import { withPage } from './pagedList';

test.each([
  { what: 'an entry that is held', page: [{ id: 2 }, { id: 3 }], joined: [{ id: 1 }, { id: 2 }, { id: 3 }] },
  { what: 'a whole page that is held', page: [{ id: 1 }, { id: 2 }], joined: [{ id: 1 }, { id: 2 }] },
  {
    what: 'two entries of one page with the same id',
    page: [{ id: 3 }, { id: 3 }],
    joined: [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 3 }],
  },
  { what: 'entries without an id', page: [{}, { id: null }], joined: [{ id: 1 }, { id: 2 }, {}, { id: null }] },
])('a further page with $what', ({ page, joined }) => {
  const held: { id?: number | null }[] = [{ id: 1 }, { id: 2 }];
  expect(withPage(held, page)).toEqual(joined);
});
