/*
 * Each address is put to both rules: the short list for markup, and the wider one of `links.open`,
 * which refuses only scripts.
 */
import { Linking } from 'react-native';

import { links } from './links';
import { mayOpenFromMarkup } from './schemes';

// The tab in "java\tscript:" is stripped before the scheme is read, so it still counts as
// "javascript".
test.each([
  ['HTTPS://shop.test', true, true],
  ['tel:555', true, true],
  ['whatsapp://send?phone=555', true, true],
  ['dalveroconsumer://app/Home', true, true],
  ['market://details?id=shop', false, true],
  ['intent://scan#Intent;end', false, true],
  ['java\tscript:alert(1)', false, false],
  ['\u0001 JavaScript:alert(1)', false, false],
  ['data:text/html,<script></script>', false, false],
])('%j opens from markup: %p, from a setting: %p', async (address, fromMarkup, fromSetting) => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpenFromMarkup(address)).toBe(fromMarkup);
  expect(await links.open(address)).toBe(fromSetting);
});
