/*
 * Drives the login screen of several markets as a user would: sets the market, renders LoginView
 * with a test store, types, presses and looks at what is shown. Calls to the provider are spied
 * on, so the tests can count them and choose the answers. The remembered user lives in storage
 * outside the store, so tests that fill it empty it again at their end.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { LoginSteps } from '@/config/codes/loginVocabulary';
import type { Market } from '@/config/markets';
import { loginStart } from '@/features/login/loginFlow';
import { rememberedUser } from '@/features/login/rememberedUser';
import { expiredMark } from '@/features/session/renewal/expiredMark';
import { rememberMeRequest } from '@/features/session/signIn/rememberMe';
import { loginWithoutApiAction, logoutAction } from '@/features/session/signIn/signIn';
import { oidc } from '@/platform/oidc';
import { type Found, secrets } from '@/platform/secrets';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';
import { ChileLoginView } from '@/translations/keys/registration';
import { Authentication } from '@/translations/keys/signIn';

import { LoginView } from './LoginView';

// Keeps the real module except for send, so that nothing sent through it reaches a network.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const user = userEvent.setup();

/**
 * Sets the market before the first render, because the screen depends on it. The names in
 * switchedOn become feature flags of that market.
 */
async function open(market: Market, ...switchedOn: string[]) {
  setMarket(market);
  // Translates each key to itself, so a test can compare a message with the key constant.
  // ChileLoginView is here the set of translation keys, not the view.
  const keys = Object.values<string>({ ...Authentication, ...ChileLoginView });
  const translation = Object.fromEntries(keys.map(key => [key, { en: key }]));
  const featureFlags = switchedOn.map(key => ({ uid: `FF.${market}.${key}`, enable: 'true' }));
  const store = createTestStore({ global: { currentLanguage: 'en', translation, featureFlags } });
  const Providers = appProviders(store);
  render(
    <Providers>
      <InSafeArea>
        <NavigationContainer>
          <LoginView />
        </NavigationContainer>
      </InSafeArea>
    </Providers>,
  );
  // Lets the work begun by the first render settle, such as reading the remembered user, so that
  // it does not arrive in the middle of a test.
  await act(async () => {});
  return store;
}

/**
 * Gives undefined while no error is shown, which is what a row without a wrong text expects.
 */
const message = () => screen.queryByTestId('vw_input_error_text')?.props.children;
const submit = () => screen.getByTestId(/^(vw_login_btn|next-step-button)$/);

/**
 * The markets' views end their test ids differently; the optional ending lets one query serve them
 * all.
 */
const phoneField = () => screen.getByTestId(/^txt_input_field_phone(-input-field)?$/);
const passwordField = () => screen.getByTestId(/^txt_login_field_password(-input-field)?$/);
const eye = (state: string) => screen.queryByTestId(`vw_input_password_icon_for_eye-${state}`);
/**
 * Counts as readable if the text is plain or if an eye is there to uncover it. False therefore
 * needs both a secured field and no such eye.
 */
const isReadable = () => !passwordField().props.secureTextEntry || eye('invisible') !== null;

interface Case {
  market: Market;
  /** Phone number and password. */
  typed: [string, string];
  wrong?: string;
  /** The button can be pressed. */
  enabled: boolean;
}

const { password_character_error: shortPassword, invalid_phone: invalidPhone } = Authentication;

// An error disables the button in Russia and Chile, but not in Poland, Brazil or New Zealand: the
// seven characters of 'Snacks2' are marked in Poland and Russia alike, yet block just the Russian
// button. '021' and '210' are equally long, so it is the beginning that New Zealand objects to.
test.each<Case>([
  { market: 'Poland', typed: ['501234101', 'Snacks2024'], enabled: true },
  { market: 'Poland', typed: ['501234101', 'Snacks2'], wrong: shortPassword, enabled: true },
  { market: 'Brazil', typed: ['1198765410', 'Snacks2024'], wrong: invalidPhone, enabled: true },
  { market: 'NewZealand', typed: ['021', 'Snacks2024'], enabled: true },
  {
    market: 'NewZealand',
    typed: ['210', 'Snacks2024'],
    wrong: Authentication.phone_number_instructions,
    enabled: true,
  },
  { market: 'Russia', typed: ['9161234101', 'Snacks2024'], enabled: true },
  { market: 'Russia', typed: ['9161234101', 'Snacks2'], wrong: shortPassword, enabled: false },
  {
    market: 'Russia',
    typed: ['916123410', 'Snacks2024'],
    wrong: Authentication.invalid_phone_number_length_10,
    enabled: false,
  },
  { market: 'Chile', typed: ['912345101', 'Snacks2024'], enabled: true },
  {
    market: 'Chile',
    typed: ['91234510', 'Snacks2024'],
    wrong: ChileLoginView.login_incorrect_phone_number_text,
    enabled: false,
  },
  { market: 'Argentina', typed: ['1', 'Snacks2024'], enabled: true },
])('$market: $typed', async ({ market, typed: [phone, password], wrong, enabled }) => {
  await open(market);
  await user.type(phoneField(), phone);
  await user.type(passwordField(), password);
  expect(message()).toBe(wrong);
  // A button that reports no accessibility state counts as enabled.
  expect(submit().props.accessibilityState?.disabled ?? false).toBe(!enabled);
});

test.each<[Market, string, boolean]>([
  ['Poland', '501234101', true],
  ['Poland', '501234101', false],
  ['Chile', '912345101', true],
  ['Mexico', '5512345678', true],
])('%s: two taps sign %s in once, with what was typed; remembered: %s', async (market, phone, isRemembered) => {
  answerCalls({});
  jest.spyOn(oidc, 'configure').mockResolvedValue(true);
  // The spy is shared between the rows, so without the reset the calls of earlier rows would be
  // counted too.
  const signIn = jest
    .spyOn(oidc, 'signIn')
    .mockReset()
    .mockResolvedValue({ ok: true, tokens: { access_token: 'token' } });
  await open(market);
  // Mexico first asks for the way to sign in; the fields appear after that step.
  if (market === 'Mexico') {
    await user.press(screen.getByTestId('phone-sign-button'));
    await user.press(submit());
  }
  await user.type(phoneField(), phone);
  await user.type(passwordField(), 'Snacks2024');
  if (isRemembered) await user.press(screen.getByTestId('txt_remember_me'));
  // Both presses share one act, so React does not render between them: a button disabled by the
  // first press would come too late to stop the second.
  await act(async () => {
    fireEvent.press(submit());
    fireEvent.press(submit());
  });
  expect(signIn.mock.calls).toEqual([[{ username: phone, password: 'Snacks2024' }]]);
  expect((await rememberedUser()).password).toBe(isRemembered ? 'Snacks2024' : '');
  await rememberMeRequest({}, false);
});

test('Mexico: a refused sign-in by mail marks both fields, and the next press sends it again', async () => {
  answerCalls({});
  jest.spyOn(oidc, 'configure').mockResolvedValue(true);
  const signIn = jest.spyOn(oidc, 'signIn').mockReset().mockResolvedValue({ ok: false });
  // Phone numbers move to the new log-in one by one.
  await open('Mexico', 'Login.PilotMigration');
  await user.press(screen.getByTestId('email-sign-button'));
  await user.press(submit());
  await user.type(screen.getByTestId('txt_input_field_email-input-field'), 'ana@shop.mx');
  await user.type(passwordField(), 'Snacks2024');
  await user.press(submit());
  // One cross for the mail and one for the password, since the refusal does not tell which was
  // wrong.
  expect(screen.getAllByTestId('vw_input_cross_icon')).toHaveLength(2);
  expect(message()).toBe(Authentication.authentication_email_password_wrong_error);
  // Nothing has been retyped, so marks left on the fields must not block another try.
  await user.press(submit());
  expect(signIn).toHaveBeenCalledTimes(2);
});

test('Russia: the empty phone field says how a number begins, also when the user comes back to it', async () => {
  await open('Russia');
  const hint = () => screen.queryByText(Authentication.phone_number_not_start_with_9) !== null;
  // Reads the hint right after each event: shown on focus, gone on blur, shown again on return.
  // The fourth reading, after pending work has settled, makes sure that it stays.
  const seen = ['focus', 'blur', 'focus'].map(event => {
    fireEvent(phoneField(), event);
    return hint();
  });
  await act(async () => {});
  expect([...seen, hint()]).toEqual([true, false, true, true]);
});

test('Chile: the news that the session has expired comes once, and leaves the fields marked', async () => {
  // Set before the screen opens, so that the first render already finds it.
  expiredMark.set(true);
  await open('Chile');
  await user.press(screen.getByTestId('vw_close_container'));
  expect(expiredMark.get()).toBe(false);
  expect(message()).toBe(Authentication.authentication_number_password_wrong_error);
});

test.each<Market>(['Mexico', 'Chile'])('%s: nothing lies over the new password', async market => {
  // A flow takes its first state from loginStart, so the step has to be replaced before the
  // render. It can be restored as soon as the screen is open.
  const start = jest.replaceProperty(loginStart, 'loginStep', LoginSteps.CreatePasswordStep);
  await open(market);
  start.restore();
  expect(screen.getByTestId('create-password-step')).toBeOnTheScreen();
  expect(screen.queryByTestId('help_bottom_sheet')).toBeNull();
});

test.each<Market>(['Poland', 'Chile', 'Mexico'])(
  '%s: nobody can read a password that was remembered, until the field has been empty',
  async market => {
    await rememberMeRequest({ mobile: '501234101', password: 'Snacks2024' }, true);
    await open(market);
    // With a remembered user Mexico needs one more press to arrive at the password.
    if (market === 'Mexico') await user.press(submit());
    expect(passwordField()).toHaveDisplayValue('Snacks2024');
    expect(isReadable()).toBe(false);
    // Typing adds to the text, so the field now holds 'Snacks2024!', which still contains the
    // remembered password and has to stay hidden.
    await user.type(passwordField(), '!');
    expect(isReadable()).toBe(false);

    // Once the field has been empty, everything in it comes from the person typing, who may read
    // it.
    await user.clear(passwordField());
    await user.type(passwordField(), 'Crisps2025');
    expect(isReadable()).toBe(true);
    await rememberMeRequest({}, false);
  },
);

test('who is quicker than the phone finds the password of the last user signs in as typed', async () => {
  await rememberMeRequest({ mobile: '501234101', password: 'Snacks2024' }, true);
  // Takes over the resolve function of the promise below, so the test decides when the stored
  // password arrives: after another number has been typed.
  let decrypt = (_found: Found) => {};
  const read = jest.spyOn(secrets, 'read').mockReturnValue(new Promise(resolve => (decrypt = resolve)));
  await open('Poland');
  await user.type(phoneField(), '501234303');
  await act(async () => decrypt({ kind: 'found', value: 'Snacks2024' }));
  expect(phoneField()).toHaveDisplayValue('501234303');
  // The password belongs to 501234101 and must not turn up beside 501234303.
  expect(passwordField()).toHaveDisplayValue('');
  read.mockRestore();
  await rememberMeRequest({}, false);
});

test('a password that has signed someone in is hidden from whoever comes to the screen next', async () => {
  const store = await open('Poland');
  await user.type(passwordField(), 'Snacks2024');
  fireEvent.press(screen.getByTestId('vw_input_password_icon_for_eye-invisible'));
  expect(isReadable()).toBe(true);
  // The screen stays mounted through sign-in and log-out, so the uncovered password has to be
  // hidden by that change and not by a fresh mount.
  act(() => void store.dispatch(loginWithoutApiAction()));
  act(() => store.dispatch(logoutAction()));
  expect(isReadable()).toBe(false);
});
