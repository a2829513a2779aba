/*
 * Runs the dialog inside a small host screen, with a test store and a fake clock, and checks which
 * of its faces is shown, what is remembered and what the host hears. A test calls `open`, then
 * `ask` to raise the flow, then `type` or a press on a label; `shown`, `news` and `stored` read
 * the outcome. Every wait goes through `pass`, since no timer fires by itself here. Counts of
 * wrong codes and locks lie in storage, which outlives a render, so it is cleared before each
 * test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { responseStatus } from '@/config/codes/responseStatus';
import { codeMarks } from '@/features/codes/codeMarks';
import type { CodeDialogProps, SendResult } from '@/features/codes/types';
import { apiLoadingStart } from '@/state/global/actions';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { Authentication } from '@/translations/keys/signIn';

import { OTPVerifyModal } from './OTPVerifyModal';

/**
 * The marks are kept by phone number, so the host screen and `stored` have to use the same one.
 */
const phone = '501234101';
const { WRONG_OTP: wrong, LOCKED_OTP_VERIFICATION: locked, OTP_EXPIRED: expired } = responseStatus;

beforeEach(async () => {
  // The renderer of markup measures itself, and takes a clock that stands for a fault.
  jest.useFakeTimers({ now: new Date('2025-03-03T08:00:00Z'), doNotFake: ['performance'] });
  await StorageService.clearLocalStorage();
});
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle, so `pass(0)` waits for pending answers without moving
 * the clock.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/**
 * `heard` collects the callbacks in the order in which they come.
 */
interface ScreenProps extends Partial<CodeDialogProps> {
  heard: string[];
}

/** Asks for a code whenever its first line is pressed. */
function Screen({ heard, ...props }: ScreenProps) {
  // The two flags belong to the host, as on a real screen: the dialog can only ask for them to be
  // lowered. They are passed after `props`, so a test can replace the texts or `onVerified` but
  // not the flow.
  const [isAsked, setAsked] = useState(false);
  const [isLocked, setLocked] = useState(false);
  return (
    <>
      <OTPVerifyModal
        headerLabel="Prove it"
        description="Sent to *XXXXXX101*"
        submitBtnTitle="Verify"
        phoneNumber={phone}
        showLockedErrorModalView={isLocked}
        onVerified={() => heard.push('verified')}
        {...props}
        startVerificationFlow={isAsked}
        onCloseModal={() => setAsked(false)}
        setRedirectedScreen={() => {
          heard.push('left');
          // Without this the host would go on reporting a lock after the dialog has been left.
          setLocked(false);
        }}
      />
      <Text onPress={() => setAsked(true)}>Ask for a code</Text>
      <Text onPress={() => setLocked(true)}>Codes are locked</Text>
    </>
  );
}

interface Setting extends Partial<CodeDialogProps> {
  resendTime?: string;
  enableOTP?: string;
}

/**
 * Both values are strings, as in the flags they fill. Unless a test says otherwise, a resend is
 * possible after 30 seconds; a lock lasts 900.
 */
function open({ resendTime = '30', enableOTP = 'true', ...props }: Setting = {}) {
  // Each key is translated by itself, so tests can look a text up by its key. The extra one is the
  // title for the answer '123'.
  const keys = [...Object.values<string>(Authentication), 'error.error_title_123'];
  const store = createTestStore({
    global: {
      currentLanguage: 'en',
      translation: Object.fromEntries(keys.map(key => [key, { en: key }])),
      featureFlags: [
        { uid: 'FF.Poland.Authentication.ResendCodeTimeInSec', enable: resendTime },
        { uid: 'FF.Poland.Authentication.OTPLockedTimeOut', enable: '900' },
        { uid: 'FF.Poland.YourRewards.EnableOTP', enable: enableOTP },
      ],
    },
  });
  const heard: string[] = [];
  const Providers = appProviders(store);
  render(
    <Providers>
      <InSafeArea>
        <Screen {...props} heard={heard} />
      </InSafeArea>
    </Providers>,
  );
  // Emptied in place, because the screen already holds this very array.
  heard.length = 0; // what a new dialog says to lower old marks
  return { store, heard };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Gives null when the field is absent, which `isShown.entry` relies on.
 */
const field = () => screen.queryByTestId('txt_default_number_input_field_code');

async function ask() {
  press('Ask for a code');
  await pass(0);
}

/**
 * The first wait lets validation finish before the button is pressed; the second lets the answer
 * arrive.
 */
async function type(code: string) {
  fireEvent.changeText(screen.getByTestId('txt_default_number_input_field_code'), code);
  await pass(0);
  press('Verify');
  await pass(0);
}

/**
 * One probe for each face of the dialog, under the name that the dialog itself uses for it.
 */
const isShown = {
  entry: () => !!field(),
  expired: () => !!screen.queryByTestId('clear_all_popup_container_otp_error_modal'),
  locked: () => !!screen.queryByText(Authentication.user_locked_i_ll_try_it_later),
  trouble: () => !!screen.queryByTestId('clear_all_popup_container_otp_error_modal_timer'),
};
/**
 * Lists all faces found, so an empty list means a closed dialog, and two faces at once would fail
 * a comparison with one.
 */
const shown = () => Object.entries(isShown).flatMap(([name, isThere]) => (isThere() ? name : []));

/**
 * Reads the marks directly and not from the screen. A lock counts as present when its start is
 * above zero.
 */
const stored = () => ({ wrong: codeMarks.wrongCodes(phone), hasLock: codeMarks.lockStart(phone) > 0 });

// Every case begins with one wrong code and a running lock, so `keeps` shows what the answer
// changes. WRONG_OTP raises the count from 1 to 2 and ends the lock, false ends the lock but
// leaves the count at 1, and success clears both. An expired code or no answer at all touches
// neither.
test.each([
  { result: true, next: [], keeps: { wrong: 0, hasLock: false } },
  { result: false, next: ['entry'], error: Authentication.wrong_code, keeps: { wrong: 1, hasLock: false } },
  { result: wrong, next: ['entry'], error: Authentication.wrong_code, keeps: { wrong: 2, hasLock: false } },
  { result: '123', next: ['entry'], error: 'error.error_title_123', keeps: { wrong: 2, hasLock: false } },
  { result: '900', next: ['entry'], error: Authentication.wrong_code, keeps: { wrong: 1, hasLock: false } },
  { result: locked, next: ['locked'], keeps: { wrong: 0, hasLock: true } },
  { result: expired, next: ['expired'], keeps: { wrong: 1, hasLock: true } },
  { result: undefined, next: ['entry'], keeps: { wrong: 1, hasLock: true }, hasFailed: true },
])('a code that is answered with $result leads to $next', async ({ result, next, error, keeps, hasFailed = false }) => {
  codeMarks.setWrongCodes(phone, 1);
  codeMarks.startLock(phone);
  const verify = jest.fn(async () => result);
  const { store, heard } = open({ actions: { verify } });
  await ask();
  await type('123456');
  await pass(0.5);

  expect(verify).toHaveBeenCalledWith('123456');
  expect(shown()).toEqual(next);
  expect(stored()).toEqual(keeps);
  // Only true counts as proof; any other answer must leave the host uninformed.
  expect(heard).toEqual(result === true ? ['verified'] : []);
  expect(!!screen.queryByText(Authentication.wrong_code)).toBe(error === Authentication.wrong_code);
  if (error) expect(screen.getByText(error)).toBeOnTheScreen();
  // The general error overlay belongs to a call without an answer, not to a refused code.
  expect(store.getState().overlay.showOverlay).toBe(hasFailed);
});

test('only six digits can be sent', async () => {
  const verify = jest.fn(async () => true);
  open({ actions: { verify } });
  await ask();
  // One code is too short and the other has six characters but ends in a letter; the button is
  // pressed for both.
  for (const code of ['12345', '12345a']) await type(code);
  expect(verify).not.toHaveBeenCalled();
});

test('another code can be asked for when the time is up, and the time goes on while the dialog is closed', async () => {
  const send = jest.fn(async () => true);
  open({ resendTime: '75', actions: { send } });
  // Picks the time out of the countdown line. Trimmed and split at white space, which includes the
  // no-break space before the unit, the line gives label, time and unit, so index 1 is '1:15'.
  const time = () =>
    screen
      .queryByText(/get_the_code_back_in/)
      ?.props.children.trim()
      .split(/\s/)[1];
  await ask();
  expect(time()).toBe('1:15');
  await pass(15);
  // Seconds are not padded, and from 59 down the minutes are dropped.
  expect(time()).toBe('1:0');
  await pass(1);
  expect(time()).toBe('59');

  fireEvent.press(screen.getByTestId('btn_overlay_modal_close'));
  await pass(9);
  await ask();
  // Nine seconds with the dialog closed have counted: 59 − 9 = 50.
  expect(time()).toBe('50');
  // The ticks stop while the user is in another app.
  jest.setSystemTime(Date.now() + 39_000);
  // The clock has jumped 39 seconds without a tick. One more second makes 50 − 40 = 10, so the
  // time left has to come from the clock and not from counting ticks.
  await pass(1);
  expect(time()).toBe('10');
  await pass(10);
  fireEvent(screen.getByTestId('txt_default_number_input_field_code'), 'blur');
  await pass(0);
  expect(screen.getByTestId('vw_input_error_text')).toBeOnTheScreen();
  press(Authentication.resend_code_label);
  await pass(0);
  // One call in all: without `isCallGenerateCode` the opening sends nothing, so only the press on
  // the link does.
  expect([send.mock.calls.length, time()]).toEqual([1, '1:15']);
  expect(screen.queryByTestId('vw_input_error_text')).toBeNull();
});

const news = () => ({
  isSent: screen.queryByText(Authentication.resend_notification_text) !== null,
  isLost: screen.queryByTestId('vw_code_not_sent') !== null,
});
/**
 * The three things the card can say about a code: sent, lost, or neither because another face has
 * taken over.
 */
const [onItsWay, gone, unsaid] = [
  { isSent: true, isLost: false },
  { isSent: false, isLost: true },
  { isSent: false, isLost: false },
];

// A refusal with an empty error code reads as a lost code, while '110' leads to the lock just as
// the plain locked status does.
test.each<{ result: SendResult; next: string; says: object }>([
  { result: true, next: 'entry', says: onItsWay },
  { result: { success: true, errorCode: '' }, next: 'entry', says: onItsWay },
  { result: { success: false, errorCode: '' }, next: 'entry', says: gone },
  { result: false, next: 'entry', says: gone },
  { result: undefined, next: 'entry', says: gone },
  { result: locked, next: 'locked', says: unsaid },
  { result: { success: false, errorCode: '110' }, next: 'locked', says: unsaid },
])('a code that is sent with the result $result', async ({ result, next, says }) => {
  const send = jest.fn(async (): Promise<SendResult> => true);
  open({ actions: { send }, isCallGenerateCode: true });
  await ask();
  await pass(30);
  // The opening has sent its code with success; from here on the chosen result answers every send.
  send.mockResolvedValue(result);
  press(Authentication.resend_code_label);
  await pass(0);
  expect([shown(), news()]).toEqual([[next], says]);

  // The same result must look the same in a newly mounted dialog, not only after a resend.
  screen.unmount();
  open({ actions: { send }, isCallGenerateCode: true });
  await ask();
  expect([shown(), news()]).toEqual([[next], says]);
});

test('the fourth resend offers help once', async () => {
  open({ actions: { send: async () => true } });
  await ask();
  // Waits out the 30 seconds first, because the link is not there while the countdown runs.
  const resend = async () => {
    await pass(30);
    press(Authentication.resend_code_label);
    await pass(0);
    return shown();
  };
  expect([await resend(), await resend(), await resend(), await resend()].flat()).toEqual([
    'entry',
    'entry',
    'entry',
    'trouble',
  ]);
  // The help popup labels its closing button with the same words, so this press dismisses it.
  press(Authentication.resend_code_label);
  expect(shown()).toEqual(['entry']);
  expect(await resend()).toEqual(['entry']);
});

test('wrong codes and a lock outlast a restart, and the lock ends when it would have', async () => {
  // Taken one at a time over all restarts, since the list lives outside `open`.
  const results = [wrong, wrong, locked];
  const actions = { verify: async () => results.shift() ?? false };
  // Unmounts the tree and builds a new store, so neither can carry the marks over.
  const restart = async () => {
    screen.unmount();
    await StorageService.cloneToCache();
    return open({ actions });
  };
  const warnings = () => screen.queryAllByText(Authentication.resend_code_lock_alert).length;

  open({ actions });
  await ask();
  await type('111111');
  expect(warnings()).toBe(0);
  await type('222222');
  expect(warnings()).toBe(1);

  await restart();
  await ask();
  expect(warnings()).toBe(1);
  await type('333333');
  expect(shown()).toEqual(['locked']);
  expect(screen.getByText(Authentication.lock_otp_min)).toBeOnTheScreen();

  // 100 seconds before the restart and 799 after it make 899, one short of the 900 that the lock
  // lasts. The next second ends it and the host hears 'left'.
  await pass(100);
  const { heard } = await restart();
  // A stored lock does not open the dialog by itself; the host has to report it first.
  expect(shown()).toEqual([]);
  press('Codes are locked');
  expect(screen.getByText(Authentication.lock_otp_a_few_min)).toBeOnTheScreen();
  await pass(799);
  expect(shown()).toEqual(['locked']);
  await pass(1);
  expect([shown(), heard]).toEqual([[], ['left']]);
});

test('while the app loads the dialog stays, under a loader', async () => {
  const { store } = open();
  await ask();
  fireEvent.changeText(screen.getByTestId('txt_default_number_input_field_code'), '12');
  const isCovered = () => screen.queryByTestId('activity_indicator_gif') !== null;
  expect(isCovered()).toBe(false);
  act(() => {
    store.dispatch(apiLoadingStart());
  });
  // The typed digits prove that the field was covered and not built anew.
  expect(field()).toHaveProp('value', '12');
  expect(isCovered()).toBe(true);
});

test.each([
  { enableOTP: 'false', next: [], heard: ['verified'] },
  { enableOTP: 'true', next: ['entry'], heard: [] },
])('where codes are switched $enableOTP', async ({ enableOTP, next, heard }) => {
  const send = jest.fn(async () => true);
  const dialog = open({ enableOTP, isUseFeatureFlag: true, isCallGenerateCode: true, actions: { send } });
  await ask();
  expect(shown()).toEqual(next);
  expect(dialog.heard).toEqual(heard);
  // One expected face means one code sent, none means none: with codes switched off the user
  // passes unasked.
  expect(send).toHaveBeenCalledTimes(next.length);
});

// Here the host has sent the first code itself, so the notice depends on its word alone.
test.each([true, false])("the screen's own code was lost: %p", async isFirstCodeLost => {
  open({ isFirstCodeLost });
  await ask();
  expect(news()).toEqual(isFirstCodeLost ? gone : onItsWay);
});
