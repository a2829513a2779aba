/*
 * Tests the phone's `WebView` by firing the native view's events and looking at the props it is
 * given and at what the listeners hear. The cases cover loads and failures, the origin of
 * messages, which addresses may be loaded or opened outside, and the restart of a page whose
 * process has ended.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { moveApp } from '@/testing/moveApp';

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
  // The load after the HTTP error is swallowed and clears the mark, so the following load counts
  // again.
  expect([onFailure.mock.calls.length, onLoad.mock.calls.length]).toEqual([1, 0]);
  fireEvent(page, 'load');
  expect(onLoad).toHaveBeenCalledTimes(1);
});

// The default port is dropped, and what stands before an "@" is a user name, not the host. An
// address without a web origin gives ''.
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
  // The first address contains "done" and the callback would refuse it; it passes because it
  // equals the source.
  const isFollowed = (url: string) => screen.getByTestId('page').props.onShouldStartLoadWithRequest({ url });
  expect([uri, 'https://survey.example/2', 'https://maker.example/done'].map(isFollowed)).toEqual([true, true, false]);
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page that is gone (%s) begins anew when the user is back, and not for ever',
  event => {
    const now = jest.spyOn(Date, 'now').mockReturnValue(0);
    const told: string[] = [];
    const source = { uri: 'https://game.example' };
    const listeners = { onRestart: () => told.push('restart'), onFailure: () => told.push('failure') };
    render(<WebView testID="page" source={source} {...listeners} />);
    /** What a view has injected goes with it. */
    const end = () => {
      // Taken before the event, so the returned function can tell whether a new view has replaced
      // this one since.
      const { scripts } = screen.getByTestId('page').props;
      fireEvent(screen.getByTestId('page'), event);
      return () => screen.getByTestId('page').props.scripts !== scripts;
    };
    moveApp('background');
    // In the background nothing restarts or is reported yet; the blank page waits for the user's
    // return.
    const isNew = end();
    expect([isNew(), told]).toEqual([false, []]);
    act(() => moveApp('active'));
    expect([isNew(), told]).toEqual([true, ['restart']]);

    // The last restart was at 0, and 70 seconds are more than the shortest stay of 60, so the page
    // begins anew.
    now.mockReturnValue(70_000);
    expect(end()()).toBe(true);
    // Only 10 seconds after the restart at 70,000: the view stays as it is and the screen hears of
    // a failure.
    now.mockReturnValue(80_000);
    expect(end()()).toBe(false);
    expect(told).toEqual(['restart', 'restart', 'failure']);
    now.mockRestore();
  },
);

test('a new window opens outside the app, where the screen and the address allow it', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const source = { uri: 'https://survey.example' };
  render(<WebView testID="page" source={source} allowsNavigation={address => !address.includes('done')} />);
  // The screen's callback refuses the second address. It would allow "about:blank", which is
  // stopped by the check of the address itself.
  for (const targetUrl of ['https://maker.example/terms', 'https://maker.example/done', 'about:blank']) {
    fireEvent(screen.getByTestId('page'), 'openWindow', { nativeEvent: { targetUrl } });
  }
  expect(open.mock.calls).toEqual([['https://maker.example/terms']]);
});
