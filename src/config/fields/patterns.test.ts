/*
 * Checks which texts count as web addresses, and that a refusal comes quickly.
 */
import { VALID_URL_REGEX } from './patterns';

test.each([
  'https://www.my-shop.example.com:8080/a/b%20c?x=1&y=2#top',
  'Shop.Example',
  'a--b.example',
  '10.0.0.1/path',
])('%s is a web address', address => {
  expect(address).toMatch(VALID_URL_REGEX);
});

test.each(['shop', 'ftp://shop.example', '-shop.example', 'shop-.example', 'shop.e', 'shop.example/a b'])(
  '%s is no web address',
  address => {
    expect(address).not.toMatch(VALID_URL_REGEX);
  },
);

test('a long text without a dot is refused soon', () => {
  // A pattern that runs away takes minutes; a busy machine takes a moment.
  const start = performance.now();
  // Each label must end in a dot, so without one the pattern backtracks about once per letter
  // instead of doubling its work with each.
  expect('a'.repeat(34)).not.toMatch(VALID_URL_REGEX);
  expect(performance.now() - start).toBeLessThan(5000);
});
