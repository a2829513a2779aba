/*
 * Checks that versions compare by number and not by letter, so 1.2.10 comes after 1.2.9, and that
 * malformed input on either side is never newer.
 */
import { isNewerVersion } from './isNewerVersion';

test.each([
  ['1.2.10', '1.2.9', true],
  ['2.0.0', '1.9.9', true],
  ['1.2.3', '1.2.3', false],
  ['1.2.3', '1.3.0', false],
  ['4', '1.2.3', false],
  [true, '1.2.3', false],
  ['1.2.3', '', false],
])('%p after %p: %p', (offered, installed, newer) => {
  expect(isNewerVersion(offered, installed)).toBe(newer);
});
