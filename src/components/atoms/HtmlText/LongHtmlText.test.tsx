/*
 * HtmlText is mocked to draw nothing, so its calls list each `html` in order: first the initial
 * value given to useDeferredValue, then the markup.
 */
import { render } from '@testing-library/react-native';

import { HtmlText } from './HtmlText';
import { LongHtmlText } from './LongHtmlText';

jest.mock('./HtmlText', () => ({ HtmlText: jest.fn(() => null) }));

test('what is round a long text is drawn before it', () => {
  render(<LongHtmlText html="<p>All our terms</p>" />);
  expect(jest.mocked(HtmlText).mock.calls.map(([{ html }]) => html)).toEqual(['', '<p>All our terms</p>']);
});
