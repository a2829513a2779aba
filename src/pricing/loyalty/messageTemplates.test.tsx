/*
 * Renders the message templates through `HtmlText` to check that values survive both markup and
 * bold markers, and tests which texts count as web addresses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { HtmlText } from '@/components/atoms/HtmlText';

import { BoldText, BoldTextWithLink, checkIsUrl, getCoolerTemplate, getRewardTemplate } from './messageTemplates';

// The codes hold asterisks, an entity and a tag, each of which would vanish or change if it were
// read as markup.
test.each(['A*B**C', 'A&amp;B&C', '<b>A</b>"'])('the code %s is shown as it is', async code => {
  await render(<HtmlText html={getRewardTemplate(BoldText(code, 16, 'DomineBold'), 'DomineBold', () => 16)} />);
  expect(screen.getByText(code)).toBeTruthy();
});

test('a link keeps its address', async () => {
  const [address, onLinkPress] = ['https://shop.test/a*b?c=1&copy=2', jest.fn()];
  await render(
    <HtmlText html={getRewardTemplate(BoldTextWithLink('Go', address), 'F', () => 16)} onLinkPress={onLinkPress} />,
  );
  await fireEvent.press(screen.getByText('Go'));
  expect(onLinkPress).toHaveBeenCalledWith(address);
});

// The size is 4 × 4 = 16. Only the first pair of markers counts; the later asterisk stays as text.
test('a message marks one bold part', () => {
  expect(getCoolerTemplate('a *b** *c', 'F', percent => percent * 4)).toBe(
    `<div style="color:#000;textAlign:center;fontSize:16px;fontFamily:F;">a <strong style='fontWeight:700'>b</strong> *c</div>`,
  );
});

// Each entry of a list must be an address, so one voucher code makes the whole text false. The
// very long entry would stall a pattern that backtracks too much.
test.each([
  ['shop.example/a/b, HTTPS://www.my-shop.example:8080/?a=1&b=2#c', true],
  ['10.0.0.1/a', true],
  ['shop.example, ABC-123', false],
  ['-shop.example', false],
  ['shop..example', false],
  ['shop.e1', false],
  ['javascript:alert(1)', false],
  [`${'A'.repeat(5000)}!`, false],
  ['', false],
])('web addresses, case %#', (text, areAddresses) => {
  expect(checkIsUrl(text)).toBe(areAddresses);
});
