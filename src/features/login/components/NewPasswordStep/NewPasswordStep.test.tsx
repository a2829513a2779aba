/*
 * Checks where a refused password is reported: inside the form, or in the general overlay. Each
 * case fills in the real step with a stubbed server answer, then looks at the form's text and at
 * the overlay state in the store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';

import { useLoginAuth } from '@/features/login/hooks/useLoginAuth';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { NewPasswordStep } from './NewPasswordStep';

// Replaces just the sending function; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The hook needs the store, so it is called in a component below the providers, not in the test
 * body.
 */
const Step = () => <NewPasswordStep flow={useLoginAuth()} />;

test.each([
  { errorCode: '128', isInForm: true },
  { errorCode: '112', isInForm: false },
  { errorCode: undefined, isInForm: false },
])('a password that is refused with $errorCode: the form says so $isInForm', async ({ errorCode, isInForm }) => {
  answerCalls({ auth: [errorCode ? 400 : 500, { errorCode }] });
  const [button, common] = ['authentication.next_btn_label', 'error.error_title_128'];
  // Each translation is its own key, which lets the test find texts by key.
  const store = createTestStore({
    global: {
      currentLanguage: 'en',
      translation: Object.fromEntries([button, common].map(key => [key, { en: key }])),
    },
  });
  const Providers = appProviders(store);
  render(
    <Providers>
      <NavigationContainer>
        <Step />
      </NavigationContainer>
    </Providers>,
  );
  const user = userEvent.setup();
  await user.type(screen.getByTestId('txt_create_password'), 'Crisps2025');
  await user.type(screen.getByTestId('txt_create_confirm_password'), 'Crisps2025');
  await user.press(screen.getByText(button));

  expect(screen.queryAllByText(common).length > 0).toBe(isInForm);
  // The overlay state is read after 600 ms of real time, so that a delayed change is counted too.
  await new Promise(resolve => setTimeout(resolve, 600));
  expect(store.getState().overlay.showOverlay).toBe(!isInForm);
});
