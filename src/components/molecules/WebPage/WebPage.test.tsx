/*
 * Checks that either failure event of the web view puts the failure screen in the page's place,
 * and that a press there brings the page back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { WebPage } from './WebPage';

test.each(['error', 'httpError'])('a page that does not come (%s) gives way to another try', event => {
  const onRestart = jest.fn();
  render(<WebPage testID="page" source={{ uri: 'https://survey.example' }} onRestart={onRestart} />, {
    wrapper: appProviders(createTestStore()),
  });
  fireEvent(screen.getByTestId('page'), event);
  // The failure by itself must not call `onRestart`; the press below does, exactly once.
  expect([screen.queryByTestId('page'), onRestart.mock.calls.length]).toEqual([null, 0]);
  fireEvent.press(screen.getByTestId('btn_browseProductBtn'));
  expect([screen.queryByTestId('scrollView_loadFailure'), onRestart.mock.calls.length]).toEqual([null, 1]);
  expect(screen.getByTestId('page')).toBeOnTheScreen();
});
