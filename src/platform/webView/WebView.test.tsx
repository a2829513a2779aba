import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebView } from './WebView';

function show() {
  const heard = { onLoad: jest.fn(), onFailure: jest.fn(), onMessage: jest.fn() };
  render(<WebView testID="page" source={{ uri: 'https://pay.example/form' }} {...heard} />);
  return { ...heard, page: screen.getByTestId('page') };
}

test('an error page is a failure and no load', () => {
  const { page, onLoad, onFailure } = show();
  fireEvent(page, 'httpError');
  fireEvent(page, 'load');
  expect([onFailure.mock.calls.length, onLoad.mock.calls.length]).toEqual([1, 0]);
  fireEvent(page, 'load');
  expect(onLoad).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://pay.example:443/form?step=2', 'https://pay.example'],
  ['https://pay.example@other.example/', 'https://other.example'],
  ['about:blank', ''],
  ['', ''],
])('a message from "%s" has the origin "%s"', (url, origin) => {
  const { page, onMessage } = show();
  fireEvent(page, 'message', { nativeEvent: { data: 'hello', url } });
  expect(onMessage).toHaveBeenCalledWith({ data: 'hello', origin });
});

test.each(['file:///data/secrets', 'javascript:alert(1)', ''])('"%s" is not loaded', uri => {
  render(<WebView testID="page" source={{ uri }} />);
  expect(screen.getByTestId('page').props.source).toEqual({ html: '' });
});

test('the screen is asked before the page leads elsewhere, and not for the page itself', () => {
  const uri = 'https://survey.example/?then=done';
  render(<WebView testID="page" source={{ uri }} allowsNavigation={address => !address.includes('done')} />);
  const isFollowed = (url: string) => screen.getByTestId('page').props.onShouldStartLoadWithRequest({ url });
  expect([uri, 'https://survey.example/2', 'https://maker.example/done'].map(isFollowed)).toEqual([true, true, false]);
});
