/*
 * Compares the digest with Node's own SHA-256 of a JSON text written out by hand, its fields in
 * insertion order.
 */
import { createHash } from 'node:crypto';

import { createHashCode } from './hashes';

test('the digest of the JSON text, accents and field order included', () => {
  const expected = createHash('sha256').update('{"name":"Ação","id":1}', 'utf8').digest('hex');
  expect(createHashCode({ name: 'Ação', id: 1 })).toBe(expected);
  expect(createHashCode({ id: 1, name: 'Ação' })).not.toBe(expected);
});
