import { removeNegativeSign } from './values';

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
