/*
 * Follows 1250 from "$1250.00" to "$ 1250" through a pipe that passes over an undefined step.
 */
import { pipe, putSpaceAfterDollar, removeNegativeSign, stripCentsFromDollarAmount } from './values';

test('an axis label is a formatted amount without cents', () => {
  const format = (amount: number) => `$${amount.toFixed(2)}`;
  expect(pipe(format, stripCentsFromDollarAmount, undefined, putSpaceAfterDollar)(1250)).toBe('$ 1250');
});

// A numeric text comes back as a number, other texts unchanged.
test.each([
  [-12.5, 12.5],
  ['-3', 3],
  [0, 0],
  ['', ''],
  ['none', 'none'],
  [undefined, undefined],
])('%p without its sign is %p', (value, expected) => {
  expect(removeNegativeSign(value)).toBe(expected);
});
