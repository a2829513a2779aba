/*
 * Checks by sequence number which orders a permission leaves on offer: 'ce' loses the price orders
 * 2 and 3.
 */
import { namedTexts } from '@/testing/namedTexts';

import { SortOptionAttributes } from './SortOptionAttributes';

test.each([
  [undefined, [1, 2, 3, 4, 5]],
  ['do', [1, 2, 3, 4, 5]],
  ['ce', [1, 4, 5]],
])('the permission %s can sort by %j', (permission, sequences) => {
  const options = SortOptionAttributes(namedTexts()).getSortOptionAttributes(permission);
  expect(options.map(({ sequence }) => sequence)).toEqual(sequences);
});
