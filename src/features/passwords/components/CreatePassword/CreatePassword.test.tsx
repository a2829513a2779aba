/*
 * Tests the password form through its fields and button: what it sends, how it shows a refusal and
 * when it turns the register button off. open renders it with a fresh store and returns the mocked
 * callbacks, and submit then types both fields and presses the button.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { CreatePassword } from './CreatePassword';

const codes = ['128', '129', '132'];
/**
 * Each key is translated to itself, so a message on screen can be recognised by its key.
 */
const keys = [...codes.map(code => `error.error_title_${code}`), 'authentication.next_btn_label'];

/**
 * onCreatePassword accepts by default. The flag's value is a string, so 'true' and 'false' are
 * passed as text.
 */
function open(onCreatePassword = jest.fn(async () => true as boolean | string | undefined), special = 'false') {
  const store = createTestStore({
    global: {
      currentLanguage: 'en',
      translation: Object.fromEntries(keys.map(key => [key, { en: key }])),
      featureFlags: [{ uid: 'FF.Poland.Registration.RequirePasswordSpecialCharacter', enable: special }],
    },
  });
  const setEnabled = jest.fn();
  render(
    <CreatePassword
      userId="501234101@phone.test"
      onCreatePassword={onCreatePassword}
      setIsRegisterButtonEnable={setEnabled}
    />,
    { wrapper: appProviders(store) },
  );
  return { onCreatePassword, setEnabled };
}

const user = userEvent.setup();
const password = () => screen.getByTestId('txt_create_password');
const confirmation = () => screen.getByTestId('txt_create_confirm_password');

/**
 * Typing ends with leaving the field, so the check made on leaving the password runs before the
 * confirmation is typed.
 */
async function submit(first: string, second = first) {
  await user.type(password(), first);
  await user.type(confirmation(), second);
  await user.press(screen.getByText('authentication.next_btn_label'));
}

// Spaces are removed from the password but not from its confirmation, which is why only the first
// of the two mixed rows is sent. Aa501234101 fails because it holds the phone number from userId.
test.each([
  { first: 'Crisps 2025', second: 'Crisps2025', sent: true },
  { first: 'Crisps2025', second: 'Crisps 2025', sent: false },
  { first: 'crisps2025', second: 'crisps2025', sent: false },
  { first: 'Aa501234101', second: 'Aa501234101', sent: false },
  { first: 'Crisps2025', second: 'Crisps2025', special: 'true', sent: false },
  { first: 'Crisps2025!', second: 'Crisps2025!', special: 'true', sent: true },
])('"$first" and "$second" are sent: $sent', async ({ first, second, special, sent }) => {
  const { onCreatePassword } = open(undefined, special);
  await submit(first, second);
  const values = { password: second, confirmPassword: second };
  expect(onCreatePassword.mock.calls).toEqual(sent ? [[values]] : []);
});

// Code 127 shares the message of 129. Code 112 has no message here and turns the button off just
// as true does, while undefined changes nothing.
test.each([
  { result: '128', message: 'error.error_title_128', switchedOff: [] },
  { result: '127', message: 'error.error_title_129', switchedOff: [] },
  { result: '132', message: 'error.error_title_132', switchedOff: [] },
  { result: '112', switchedOff: [[false]] },
  { result: true, switchedOff: [[false]] },
  { result: undefined, switchedOff: [] },
])('a password that ends with $result', async ({ result, message, switchedOff }) => {
  const { setEnabled } = open(jest.fn(async () => result));
  await submit('Crisps2025');
  // A refusal is expected twice, once at each field.
  expect(screen.queryAllByText(/error_title/).map(({ props }) => props.children)).toEqual(
    message ? [message, message] : [],
  );
  expect(setEnabled.mock.calls).toEqual(switchedOff);
});

test('who leaves a password that will not do has to type both again', async () => {
  open();
  // The confirmation is filled first, so that leaving a wrong password has something to empty.
  await user.type(confirmation(), 'Crisps2025');
  await user.type(password(), 'short');
  expect(confirmation()).toHaveProp('value', '');
});
