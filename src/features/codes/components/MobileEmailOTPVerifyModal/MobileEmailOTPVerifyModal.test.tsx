/*
 * Runs the verification modal inside real providers and navigation, with only the sending of
 * requests replaced. `open` starts the flow the way a screen does and hands back a function that
 * changes whether the page is in sight. The tests cover a typed address that survives being
 * covered, the two requests behind a redemption, and what going to the background does.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { PageSight, type Sight } from '@/platform/window';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';

import { MobileEmailOTPVerifyModal } from './MobileEmailOTPVerifyModal';

// The rest of the module stays real. Jest lifts this call above the imports, so the modal gets the
// replaced `send` as well.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const nothing = () => {};

async function open(props: Partial<Parameters<typeof MobileEmailOTPVerifyModal>[0]>) {
  const Providers = appProviders(createTestStore());
  // The flow flag comes after the spread props, so a test can change anything but that; `open`
  // alone decides when the flow starts.
  const modal = (startVerificationFlow: boolean, sight: Sight = 'shown') => (
    <Providers>
      <InSafeArea>
        <NavigationContainer>
          <PageSight value={sight}>
            <MobileEmailOTPVerifyModal
              headerLabel="Confirm the reward"
              description=""
              submitBtnTitle="Confirm"
              phoneNumber="501234101"
              isEmailVerification={false}
              userEmail=""
              emailDescription=""
              onEmailVerification={nothing}
              verifyRequestCodeVisible={false}
              closeVerifyRequestCode={nothing}
              {...props}
              startVerificationFlow={startVerificationFlow}
            />
          </PageSight>
        </NavigationContainer>
      </InSafeArea>
    </Providers>
  );
  // Drawn first with the flow off, so that the modal sees it turn on, as it does on a screen.
  render(modal(false));
  // The code is on its way once this is over.
  await act(async () => screen.rerender(modal(true)));
  // The flow stays on here and only the sight changes, so a test does not start it a second time.
  return (sight: Sight) => act(async () => screen.rerender(modal(true, sight)));
}

test('an address that was typed is there again when a message over the page has been closed', async () => {
  answerCalls({});
  const see = await open({ isEmailVerification: true });
  await userEvent.type(screen.getByTestId('txt_email_verification'), 'ann@shop');
  await see('covered');
  // Shows that the field is really gone, so the address found later must have been kept outside
  // it.
  expect(screen.queryByTestId('txt_email_verification')).toBeNull();
  await see('shown');
  expect(screen.getByTestId('txt_email_verification').props.value).toBe('ann@shop');
});

test('a reward waits for the code that its redemption sends to the phone', async () => {
  // Each route is answered with a status and a body.
  const calls = answerCalls({
    'auth/generateCode': [200, { success: true }],
    'auth/verifyCode': [200, { success: true }],
  });
  const onVerified = jest.fn();
  await open({ onVerified });
  await userEvent.type(screen.getByTestId('txt_default_number_input_field_code'), '123456');
  await userEvent.press(screen.getByText('Confirm'));
  expect(onVerified).toHaveBeenCalledTimes(1);
  // Compares the whole list: one code is asked for, then one is checked, in that order and for the
  // same phone. A second sending would fail the test.
  expect(calls.mock.calls.map(([{ data }]) => data)).toEqual([
    { userId: '501234101', userIdType: 'Phone' },
    { userId: '501234101', code: '123456', otpFlowType: 'redemption' },
  ]);
});

test.each([true, false])(
  'the layer for a mail is left in the background: %s',
  async enableAppStatesBackgroundHandling => {
    answerCalls({});
    // Collects every listener, since more than one component may subscribe, and lets the test play
    // the system's part.
    const listeners: ((state: AppStateStatus) => void)[] = [];
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
      listeners.push(listener);
      return { remove: nothing };
    });
    const onBackClick = jest.fn();
    await open({ isEmailVerification: true, enableAppStatesBackgroundHandling, onBackClick });
    // Without this the false case could pass with no layer open at all.
    expect(screen.getByTestId('txt_email_verification')).toBeOnTheScreen();
    act(() => {
      for (const listener of listeners) listener('background');
    });
    // Asks whether it was called, not how often: at least once when background handling is on, not
    // at all when it is off.
    expect(onBackClick.mock.calls.length > 0).toBe(enableAppStatesBackgroundHandling);
  },
);
