/*
 * Runs the feedback popup against a test store and canned answers, from the loaded faces to the
 * thanks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ShareFeedback } from './ShareFeedback';

// Only send is replaced; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

test('the thanks take the place of the form once the rating has arrived', async () => {
  answerCalls({ ratings: [200, { data: [{ ratingId: 3, ratingValue: 3 }] }], feedback: [200, {}] });
  // Without a pending ticket id postFeedback returns early, and the thanks would never come.
  const store = createTestStore({ user: { loginstatus: true }, customerService: { pendingTicketId: 7 } });
  render(<ShareFeedback onCloseModal={jest.fn()} />, { wrapper: appProviders(store) });
  // The faces depend on the answer to the ratings call, so the test has to wait for this one.
  fireEvent.press(await screen.findByText('🙂'));
  expect(screen.queryByTestId('vw_messagemodal_container')).toBeNull();

  fireEvent.press(screen.getByTestId('btn_send_ticket_feedback'));
  expect(await screen.findByTestId('vw_messagemodal_container')).toBeOnTheScreen();
  expect(screen.queryByTestId('vw_share_feedback')).toBeNull();
});
