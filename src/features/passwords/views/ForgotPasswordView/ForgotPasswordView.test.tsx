/*
 * Drives the whole screen with a real store and providers, while the back end is played by a table
 * of answers per address. `open` renders the screen, `send` fills a field and presses the button,
 * `pass` moves the fake clock, and `shown` sums up what is visible. Because the clock is fake,
 * nothing that waits for a timer happens until a test calls `pass`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { Authentication, MobileVerify } from '@/translations/keys/signIn';

import { ForgotPasswordView } from './ForgotPasswordView';

// Only `send` is replaced. The rest of the module stays real, so a request takes its usual path up
// to that point.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

beforeEach(() => {
  // The renderer of markup measures itself, and takes a clock that stands for a fault.
  jest.useFakeTimers({ doNotFake: ['performance'] });
});
// Real timers come back after each test, so that the fake clock does not leak into whatever runs
// next.
afterEach(() => jest.useRealTimers());

/**
 * Takes seconds: `pass(0.5)` moves the clock by 500 ms, and `pass(0)` runs just what is due
 * already. The async variant also lets promises settle between timers, and `act` applies the
 * renders that follow.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

type Answers = Parameters<typeof answerCalls>[0];
const accepted: Answers = { 'auth/forgotpwd': [200, { status: 'RECOVERY', recoveryToken: 'r1' }] };

function open(answers: Answers) {
  const backEnd = answerCalls(answers);
  // Each key is translated by itself, which lets the tests look up a text by its key.
  const keys = [...Object.values<string>(Authentication), ...Object.values<string>(MobileVerify)];
  const store = createTestStore({
    global: {
      currentLanguage: 'en',
      translation: Object.fromEntries(keys.map(key => [key, { en: key }])),
      featureFlags: [{ uid: 'FF.Poland.Config.MobileSuffix', enable: '@phone.test' }],
    },
  });
  const Providers = appProviders(store);
  render(
    <Providers>
      <InSafeArea>
        <NavigationContainer>
          <ForgotPasswordView />
        </NavigationContainer>
      </InSafeArea>
    </Providers>,
  );
  // A function rather than a list, because the calls are made only after `open` has returned.
  return () => backEnd.mock.calls.map(([{ url, data }]) => [url, data]);
}

async function send(field: string, value: string) {
  fireEvent.changeText(screen.getByTestId(field), value);
  // Updates that the typed text sets off must be through before the button is pressed.
  await pass(0);
  fireEvent.press(screen.getByTestId('vw_send_code_btn_inner'));
  await pass(0);
}
const sendPhone = () => send('txt_mobile_verification', '501234101');

/**
 * `queryBy` gives null for what is missing, where `getBy` would throw, so each flag is a plain
 * true or false.
 */
const shown = () => ({
  failure: !!screen.queryByTestId('clear_all_popup_container_cmp_reward_order'),
  wrongNumber: !!screen.queryByText(MobileVerify.wrong_phone_number),
  lock: !!screen.queryByText(Authentication.lock_otp_a_few_min),
  code: !!screen.queryByTestId('txt_default_number_input_field_code'),
});

test.each<{ name: string; answers: Answers; is: Partial<ReturnType<typeof shown>> }>([
  { name: 'is accepted', answers: accepted, is: { code: true } },
  {
    name: 'nobody has',
    answers: { 'auth/forgotpwd': [400, { errorCode: '113' }] },
    is: { failure: true, wrongNumber: true },
  },
  { name: 'finds no connection', answers: {}, is: { failure: true } },
  { name: 'gets no more codes', answers: { 'auth/forgotpwd': [400, { errorCode: '110' }] }, is: { lock: true } },
])('a number that $name', async ({ answers, is }) => {
  open(answers);
  await sendPhone();
  await pass(0.5);
  // A row names only the flags that are true. The others default to false and are compared too, so
  // a popup that should not be there fails the test.
  expect(shown()).toEqual({ failure: false, wrongNumber: false, lock: false, code: false, ...is });
});

test('a number that found no connection is sent again without a change', async () => {
  const answers: Answers = {};
  open(answers);
  await sendPhone();
  await pass(0.5);
  // Fills the very object that `open` handed to the mock, so the second press meets an answer
  // where the first met none. A new object would not reach the mock.
  Object.assign(answers, accepted);
  fireEvent.press(screen.getByTestId('vw_close_container'));
  fireEvent.press(screen.getByTestId('vw_send_code_btn_inner'));
  await pass(0.5);
  expect(shown()).toMatchObject({ failure: false, code: true });
});

test.each([
  { status: 200, body: { success: true }, failure: false },
  { status: 400, body: { errorCode: '113' }, failure: true },
])('who gets no text message asks for a mail, which ends with $status', async ({ status, body, failure }) => {
  const calls = open({ ...accepted, 'auth/resendOtp': [status, body] });
  await sendPhone();
  // The offer to send a mail is pressed after 30 seconds on the fake clock.
  await pass(30);
  fireEvent.press(screen.getByText(Authentication.send_to_email_label));
  await send('txt_email_verification', 'ann@mail.test');
  await pass(0.5);
  expect(shown()).toMatchObject({ failure, code: !failure });
  expect(calls()).toEqual([
    ['auth/forgotpwd', { userIdType: 'Phone', username: '501234101@phone.test' }],
    ['auth/resendOtp', { otpType: 'Email', otpId: 'ann@mail.test', userId: '501234101@phone.test' }],
  ]);
});
