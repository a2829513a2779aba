/*
 * Types a new password twice into the rendered screen, presses the button, and checks the
 * messages, the request and the store. `open` starts with a user name and a state token in the
 * store, as a recovery leaves them, and `enter` does the typing. The mock of the back end has to
 * be set up before the button is pressed.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { Authentication } from '@/translations/keys/signIn';

import { ResetPasswordView } from './ResetPasswordView';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const differ = Authentication.both_password_match_label;
const failed = Authentication.reset_new_password_text;
const usedBefore = 'error.error_title_129';

/**
 * `loginstatus` is true from the start, as for a user who opened the log-in over a running
 * session; the last test watches it fall.
 */
function open() {
  const keys = [...Object.values<string>(Authentication), usedBefore];
  const store = createTestStore({
    global: { currentLanguage: 'en', translation: Object.fromEntries(keys.map(key => [key, { en: key }])) },
    user: { forgetEmail: '501234101@phone.test', stateToken: 's1', loginstatus: true },
  });
  const Providers = appProviders(store);
  render(
    <Providers>
      <InSafeArea>
        <NavigationContainer>
          <ResetPasswordView />
        </NavigationContainer>
      </InSafeArea>
    </Providers>,
  );
  return { store, user: userEvent.setup() };
}

/**
 * The first text is the same in each test, so `second` alone decides whether the two match.
 */
async function enter(user: ReturnType<typeof userEvent.setup>, second: string) {
  await user.type(screen.getByTestId('reset_password_input_field'), 'Crisps2025');
  await user.type(screen.getByTestId('reset_confirm_password_input_field'), second);
  await user.press(screen.getByText(Authentication.create_new_password_btn_label));
}

// The number of messages shows the path taken. Code 127 has a text of its own, which `refuse` sets
// on both fields, hence two. Code 131 has none, so the general text stands below the second field
// alone. The mismatch too is worded only once.
test.each([
  { name: 'is typed wrong again', second: 'Crisps2052', answer: '127', messages: [differ] },
  { name: 'is the current one', second: 'Crisps2025', answer: '127', messages: [usedBefore, usedBefore] },
  { name: 'comes too late', second: 'Crisps2025', answer: '131', messages: [failed] },
  { name: 'nobody answers', second: 'Crisps2025', answer: undefined, messages: [], hasFailed: true },
])('a new password that $name', async ({ second, answer, messages, hasFailed = false }) => {
  // A row without a code gets status 500 and an undefined `errorCode`, which leads to the overlay
  // instead of a message at the fields.
  const calls = answerCalls({ 'auth/credentials/reset_password': [answer ? 400 : 500, { errorCode: answer }] });
  const { store, user } = open();
  await enter(user, second);

  expect(screen.queryAllByTestId('vw_input_error_text').map(({ props }) => props.children)).toEqual(messages);
  // Crisps2052 differs from the first text, so the form may not be submitted and no request goes
  // out; the answer 127 in that row is never used.
  const wasSent = second === 'Crisps2025';
  expect(calls.mock.calls.map(([{ data }]) => data)).toEqual(
    wasSent ? [{ stateToken: 's1', newPassword: 'Crisps2025' }] : [],
  );
  if (hasFailed) await waitFor(() => expect(store.getState().overlay.showOverlay).toBe(true));
});

test('a new password ends the session over which the log-in was opened', async () => {
  answerCalls({ 'auth/credentials/reset_password': [200, { status: 'SUCCESS' }] });
  const { store, user } = open();
  await enter(user, 'Crisps2025');
  // The popup appears once the reset has succeeded. The session is ended before `isDone` is set,
  // so the store can be read right after this.
  await screen.findByTestId('Go_to_account_btn_label');
  expect(store.getState().user.loginstatus).toBe(false);
});
