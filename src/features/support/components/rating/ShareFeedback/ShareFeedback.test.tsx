import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ShareFeedback } from './ShareFeedback';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test("on an iPhone the thanks wait until the form's window has gone", async () => {
  jest.useFakeTimers();
  answerCalls({ ratings: [200, { data: [{ ratingId: 3, ratingValue: 3 }] }], feedback: [200, {}] });
  const store = createTestStore({ user: { loginstatus: true }, customerService: { pendingTicketId: 7 } });
  render(<ShareFeedback onCloseModal={jest.fn()} />, { wrapper: appProviders(store) });
  fireEvent.press(await screen.findByText('🙂'));

  jest.replaceProperty(Platform, 'OS', 'ios');
  fireEvent.press(screen.getByTestId('btn_send_ticket_feedback'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByTestId('vw_share_feedback')).toBeNull();
  expect(screen.queryByTestId('vw_messagemodal_container')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByTestId('vw_messagemodal_container')).toBeTruthy();
});
