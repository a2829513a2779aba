/*
 * Walks through the whole exchange for a second number: enter it, prove the own number with one
 * code, then the new one with another, and only then save. A host screen sends the codes and
 * decides which dialog is open, while the network is replaced by a table of answers that the test
 * rewrites as it goes. The recorded requests are compared at the end, so the order of the steps is
 * part of what is tested.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState } from 'react-native';

import { useVerifyRequest } from '@/features/codes/hooks/useVerifyRequest';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { Authentication } from '@/translations/keys/signIn';

import { UserAlternatePhoneNumber } from './UserAlternatePhoneNumber';

// Replaces `send` alone and keeps the rest of that module real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const own = '501234101';
const existing = 'reward_order_summary.AlternatePhoneNumber.ExistingPhoneNumberValidationMsg';

/** Sends the two codes as the screen of reward orders does. */
function Screen({ onSaved }: { onSaved: (number: string) => void }) {
  const { onSendVerification, isCodeLost } = useVerifyRequest();
  const [formData, setFormData] = useState({ alternateNumber: '' });
  // One value for both dialogs, so that they can never be open together.
  const [open, setOpen] = useState<'first' | 'second'>();
  const sendFirst = () => onSendVerification({ mobile: own });
  // Reads the number from state, so it must run in a render after `handleSaveChanges`. The first
  // code goes out in the same call that sets the state, and does without the number.
  const sendSecond = () => onSendVerification({ mobile: own, alternateMobile: formData.alternateNumber });
  return (
    <UserAlternatePhoneNumber
      headerTitle="Another number"
      phoneNumberInputLabel="Number"
      phoneNumberInputPlaceholder="Type it"
      btnText="Save"
      userPhone={own}
      formData={formData}
      isCodeLost={isCodeLost}
      showNumberVerificationPopup={() => setOpen('first')}
      handleSaveChanges={values => {
        setFormData(values);
        sendFirst();
      }}
      showNumberVerification={open === 'first'}
      closeNumberVerificationPopup={() => setOpen(undefined)}
      handleVerificationCode={sendFirst}
      onVerifyCode={() => {
        sendSecond();
        setOpen('second');
      }}
      showNextVerification={open === 'second'}
      closeNextVerificationPopup={() => setOpen(undefined)}
      sendVerificationCodeOnAlternate={sendSecond}
      onSaveAlternateNumber={() => onSaved(formData.alternateNumber)}
    />
  );
}

test('another number counts once both numbers have proved themselves, and the own one is none', async () => {
  // Both calls fail at first. Later steps change entries of this same object, and the next request
  // gets the new answer.
  const answers: Record<string, [number, object]> = {
    'auth/generateCode': [500, {}],
    'auth/verifyCode': [500, {}],
  };
  const calls = answerCalls(answers);
  const keys = [...Object.values<string>(Authentication), existing];
  const store = createTestStore({
    global: {
      currentLanguage: 'en',
      translation: Object.fromEntries(keys.map(key => [key, { en: key }])),
      featureFlags: [{ uid: 'FF.Poland.Config.MobileSuffix', enable: '@phone.test' }],
    },
    user: { userDetail: { customers: { id: '7', phone: own, contact: [] } } },
  });
  const onSaved = jest.fn();
  // Watches from before the first render, so that listeners added on mount are recorded too.
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<Screen onSaved={onSaved} />, { wrapper: appProviders(store) });
  const user = userEvent.setup();
  const save = async (number: string) => {
    await user.clear(screen.getByTestId('input_txt_phone_number'));
    await user.type(screen.getByTestId('input_txt_phone_number'), number);
    await user.press(screen.getByText('Save'));
  };
  // The code is the same each time; the label of the button tells the dialogs apart, "next" for
  // the first and "verify" for the second.
  const prove = async (button: string) => {
    await user.clear(screen.getByTestId('txt_default_number_input_field_code'));
    await user.type(screen.getByTestId('txt_default_number_input_field_code'), '123456');
    await user.press(screen.getByText(button));
  };

  // The own number is refused at the field and leaves no request in the list below.
  await save(own);
  expect(screen.getByText(existing)).toBeOnTheScreen();
  await save('600100200');
  expect(screen.getByTestId('vw_code_not_sent')).toBeOnTheScreen();
  answers['auth/generateCode'] = [200, { success: true }];
  await user.press(screen.getByText(Authentication.resend_code_label));
  expect(screen.queryByTestId('vw_code_not_sent')).toBeNull();
  // The user reads the text message in another app.
  act(() => {
    // Calls each recorded listener as if the app had gone to the background. The steps that follow
    // need the dialog to be still open.
    for (const [, listener] of listen.mock.calls) listener('background');
  });
  await prove(Authentication.next_btn_label);
  // A server fault brings up the general overlay; the 401 after it is shown in the dialog as a
  // wrong code.
  await waitFor(() => expect(store.getState().overlay.showOverlay).toBe(true));
  answers['auth/verifyCode'] = [401, { success: false }];
  await prove(Authentication.next_btn_label);
  expect(screen.getByText(Authentication.wrong_code)).toBeOnTheScreen();

  answers['auth/verifyCode'] = [200, { success: true }];
  await prove(Authentication.next_btn_label);
  // What was wrong with the first code says nothing about the second.
  expect(screen.queryByText(Authentication.wrong_code)).toBeNull();
  await prove(Authentication.verify_button_label);

  // Saved once, and with the new number, although three codes were checked before the first dialog
  // let the user on.
  expect(onSaved.mock.calls).toEqual([['600100200']]);
  // The user id is the phone number with the suffix from the feature flag.
  const userId = `${own}@phone.test`;
  const check = { userId, code: '123456' };
  // Two requests for the first code, the failed one and the resend, then three checks: 500, 401
  // and 200. The second code names the new number as `alternativePhone`, yet both it and its check
  // go under the id of the own number.
  expect(calls.mock.calls.map(([{ data }]) => data)).toEqual([
    { userId, userIdType: 'Phone' },
    { userId, userIdType: 'Phone' },
    check,
    check,
    check,
    { userId, userIdType: 'Phone', alternativePhone: '600100200' },
    check,
  ]);
});
