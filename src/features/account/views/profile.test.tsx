/*
 * Runs the account screens and hooks against a real store and storage, with only the sending of
 * requests replaced, and checks what the user sees, what is sent and which credentials remain.
 * Each case first sets the answers with answerCalls, then signs in through signedIn, either
 * directly or by way of open, and only then acts. Failures come in three kinds, kept in refusals
 * and reused across the screens. Password, profile, photo, mail and number changes come first,
 * then account deletion and the farewell after it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ComponentType, type ReactNode, useState } from 'react';

import { HtmlMessageView } from '@/features/account/components/AccountDeletion/HtmlMessageView';
import { usePhoneNumberUpdate } from '@/features/account/hooks/usePhoneNumberUpdate';
import { useProfile } from '@/features/account/hooks/useProfile';
import { checkRememberMe, rememberMeRequest } from '@/features/session/signIn/rememberMe';
import { logoutUserForcefully } from '@/features/session/signIn/signOut';
import { oidc } from '@/platform/oidc';
import { PageSight, PageWindows, type Sight, WindowsOfPage } from '@/platform/window';
import { accessToken } from '@/state/storage/accessToken';
import type { AppStore } from '@/state/store';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';

import { ChangeEmailView } from './ChangeEmailView';
import { ChangePasswordView } from './ChangePasswordView';
import { EditProfileView } from './EditProfileView';

// Jest lifts this call above the imports, so the screens already load the replaced send. The
// module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The names are matched by position, so the list of codes must keep the order of the names: e128
 * is 'error.error_title_128', and e132 the last.
 */
const [e128, e129, e130, e132] = [128, 129, 130, 132].map(code => `error.error_title_${code}`);
const sameAsOld = 'account.New_password_same_as_old_password';
const changed = 'authentication.password_updated_label';
const customers = {
  id: 'c',
  userId: '501234101@phone.test',
  firstName: 'Ola',
  lastName: 'Nowak',
  secondLastName: 'Ruiz',
};

/**
 * Starts a case as a signed-in user with a token and remembered credentials in storage. The later
 * checks need both to be there first: otherwise "kept", "replaced" and "removed" couldn't be told
 * apart.
 */
async function signedIn() {
  await accessToken.set('token');
  await rememberMeRequest({ mobile: '501234101', password: 'Snacks2024' }, true);
  const keys = [e128, e129, e130, e132, sameAsOld, changed];
  // Each text is translated to its own key, so a case can look for the key on the screen and
  // doesn't depend on wording.
  const store = createTestStore({
    global: { currentLanguage: 'en', translation: Object.fromEntries(keys.map(key => [key, { en: key }])) },
    user: { loginstatus: true, userDetail: { customers } },
  });
  const Providers = appProviders(store);
  // Made once per call, so a re-render meets the same component type and keeps the mounted state.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <InSafeArea>
        <NavigationContainer>{children}</NavigationContainer>
      </InSafeArea>
    </Providers>
  );
  return { store, wrapper };
}

async function open(View: ComponentType) {
  const { store, wrapper } = await signedIn();
  render(<View />, { wrapper });
  return store;
}

/**
 * Awaiting an async act also lets promises started by the change settle, such as the checks of the
 * form, before the next step reads the screen.
 */
const type = (id: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(id), text));
const press = (id: string) => userEvent.press(screen.getByTestId(id));
/**
 * A failure told to the user shows up in the store as an overlay. It may arrive after the press
 * has returned, hence the wait.
 */
const hearsOfFailure = (store: AppStore) =>
  waitFor(() => expect(store.getState().overlay).toMatchObject({ showOverlay: true }));
/**
 * The query returns an empty list when nothing is found, so comparing with [] proves that no error
 * is shown.
 */
const errors = () => screen.queryAllByTestId('vw_input_error_text').map(({ props }) => props.children);
/**
 * The second row has a good status but no success in its body, and must count as a failure too.
 * The third has no answer, so the cases set up no reply for the request.
 */
const refusals: { name: string; answer?: [number, object] }[] = [
  { name: 'refused', answer: [400, {}] },
  { name: 'answered without success', answer: [200, {}] },
  { name: 'lost' },
];

describe('a new password', () => {
  // The new password is typed with a space and the confirmation without. The form can be sent only
  // because the field drops the space, which makes both "Crisps2025".
  async function change(answer?: [number, object]) {
    answerCalls(answer ? { 'auth/changepwd': answer } : {});
    const store = await open(ChangePasswordView);
    await type('txt_input_field_current_password', 'Snacks2024');
    await type('txt_input_field_new_password', 'Crisps 2025');
    await type('txt_input_field_confirm_password', 'Crisps2025');
    await press('vw_change_password_btn');
    return store;
  }

  test('takes the place of the remembered one', async () => {
    await change([200, { password: {} }]);
    await screen.findByText(changed);
    expect((await checkRememberMe()).value?.password).toBe('Crisps2025');
  });

  // A message listed twice is expected twice on the screen, while 130 appears once. Codes 127 and
  // 129 share one text, and 999 shows the message about the old password. The row for 132 carries
  // a number where the others carry strings, so the handling must not hang on the type.
  test.each([
    ['127', [e129, e129]],
    ['128', [e128, e128]],
    ['130', [e130]],
    [132, [e132, e132]],
    ['999', [sameAsOld]],
  ])('refused with %s says so until the next edit', async (errorCode, messages) => {
    await change([401, { errorCode }]);
    expect(errors()).toEqual(messages);
    // One edit, here in the current password, must remove the messages of the whole form. The
    // remembered password is still the old one, because the server refused the change.
    await type('txt_input_field_current_password', 'Snacks2023');
    expect(errors()).toEqual([]);
    expect((await checkRememberMe()).value?.password).toBe('Snacks2024');
  });

  test('without an answer blames no field and keeps what was typed', async () => {
    const store = await change();
    await hearsOfFailure(store);
    // With no reply there is nothing to hold against a field, so neither an error icon nor the
    // success text may appear. The overlay awaited above marks the point at which the failure has
    // been handled.
    expect(screen.queryByTestId('vw_icon_container')).toBeNull();
    expect(screen.queryByText(changed)).toBeNull();
    expect(screen.getByTestId('txt_input_field_new_password')).toHaveDisplayValue('Crisps2025');
  });
});

/**
 * Keeps the bodies of the PUT requests and drops other calls, as flatMap removes the empty lists.
 * Comparing with a list of one body therefore also proves that the save was sent once.
 */
const saved = (calls: ReturnType<typeof answerCalls>) =>
  calls.mock.calls.flatMap(([{ method, data }]) => (method === 'PUT' ? [data] : []));

test('a save leaves what others have changed since the account was loaded, unless the user typed it anew', async () => {
  // The server's copy differs from the stored one in first name, last name and mail address.
  // "Olga" was typed and beats "Aleksandra"; the surname was left alone, so "Kowalska" is sent
  // although the field still shows "Nowak".
  const newest = { ...customers, firstName: 'Aleksandra', lastName: 'Kowalska', email: 'ola@shop.pl' };
  const calls = answerCalls({ 'GET account': [200, { customers: newest }] });
  await open(EditProfileView);
  await type('txt_input_field_name', 'Olga');
  await press('btn_save_handle');
  expect(saved(calls)).toEqual([
    expect.objectContaining({
      firstName: 'Olga',
      lastName: 'Kowalska',
      secondLastName: 'Ruiz',
      email: 'ola@shop.pl',
    }),
  ]);
  // What was read is not what the user sees.
  expect(screen.getByTestId('txt_input_field_surname')).toHaveDisplayValue('Nowak');
});

test.each(refusals)('a save that is $name is told, sent the hidden fields too, and keeps what was typed', async row => {
  const calls = answerCalls(row.answer ? { account: row.answer } : {});
  const store = await open(EditProfileView);
  await type('txt_input_field_name', 'Olga');
  await press('btn_save_handle');

  // Here no newer copy is to be had, so the untouched names come from the store. The mail address
  // is sent as an empty string because the stored customer has none.
  expect(saved(calls)).toEqual([
    expect.objectContaining({ firstName: 'Olga', lastName: 'Nowak', secondLastName: 'Ruiz', email: '' }),
  ]);
  expect(screen.queryByTestId('clear_all_popup_container_edit_profile_view_save_confirmation')).toBeNull();
  expect(screen.getByTestId('txt_input_field_name')).toHaveDisplayValue('Olga');
  await hearsOfFailure(store);
});

// The photo is set before the upload, as a preview. When the upload fails, the preview must go
// back to null, since there was no earlier photo to return to.
test.each(refusals)('a first photo that is $name does not stay on the screen', async ({ answer }) => {
  answerCalls(answer ? { 'account/customerImage': answer } : {});
  const { store, wrapper } = await signedIn();
  const { result } = renderHook(useProfile, { wrapper });
  await act(async () => {
    result.current.setUserImage({ path: 'file:///me.jpg', data: 'AAAA' });
    await result.current.handleUploadUserImage('AAAA');
  });
  expect(result.current).toMatchObject({ userImage: null, imageURL: '', userImageUploadSuccess: false });
  await hearsOfFailure(store);
});

test.each(refusals)('a request for a mailed code that is $name asks for no code', async ({ answer }) => {
  answerCalls(answer ? { 'auth/newEmailOTP': answer } : {});
  await open(ChangeEmailView);
  await type('txt_input_field_email', 'ola@shop.pl');
  await press('vw_change_email_btn');
  // Wait for the failure popup first. Looking for the code input any earlier would find nothing
  // even if it were about to open.
  await screen.findByTestId('clear_all_popup_container_cmp_phoneNumberUpdate_reward_order');
  expect(screen.queryByTestId('txt_default_number_input_field_code')).toBeNull();
  expect(screen.getByTestId('txt_input_field_email')).toHaveDisplayValue('ola@shop.pl');
});

describe('a new number', () => {
  // Calls the last step of the hook straight away, without the forms and codes before it, so the
  // outcome depends on the answer to auth/changeUserId alone.
  async function change(answer?: [number, object]) {
    answerCalls(answer ? { 'auth/changeUserId': answer } : {});
    const { store, wrapper } = await signedIn();
    const { result } = renderHook(usePhoneNumberUpdate, { wrapper });
    await act(() => result.current.handleCreatePassword({ password: 'Crisps2025' }));
    return { store, result };
  }

  test.each(refusals)('that is $name shows no success', async ({ answer }) => {
    expect((await change(answer)).result.current.open).toBeUndefined();
  });

  // Each row pairs an address with the handler that calls it. Both get the same argument with
  // phone and email, so one body serves the two. An expired session must leave open undefined,
  // because 'failure' would blame the number or the code; the overlay tells of it instead.
  test.each([
    ['auth/newUserIdOTP', 'onValidateNewUserProfile'],
    ['auth/resendOtp', 'onEmailResendOTP'],
  ] as const)('is not called wrong by %s when the session has run out', async (address, request) => {
    answerCalls({ [address]: [401, { errorCode: '118' }] });
    const { store, wrapper } = await signedIn();
    const { result } = renderHook(usePhoneNumberUpdate, { wrapper });
    await act(() => result.current[request]({ phone: '501234102', email: 'ola@shop.pl' }));
    expect(result.current.open).toBeUndefined();
    await hearsOfFailure(store);
  });

  test('starts one sign-in, whose refusal signs out', async () => {
    const signIn = jest.spyOn(oidc, 'signIn').mockResolvedValue({ ok: false });
    const { store, result } = await change([200, { success: true }]);
    // Both handlers are taken from the same render and started together, as when a confirmation
    // also closes the popup. Without a guard in the hook this would begin two sign-ins.
    const { onConfirm, onCloseModal } = result.current.successActions;
    await act(() => Promise.all([onConfirm(), onCloseModal?.()]));
    await waitFor(() => expect(result.current.open).toBeUndefined());

    // The number has changed by now, so a refused sign-in can't fall back on the old state: the
    // user is signed out and the remembered credentials are gone.
    expect(signIn).toHaveBeenCalledTimes(1);
    expect(store.getState().user.loginstatus).toBe(false);
    expect(await checkRememberMe()).toEqual({ kind: 'absent' });
  });
});

// The added row needs satisfies to stay a pair of number and object; a plain array literal would
// widen and no longer fit the type of answer.
test.each([...refusals, { name: 'accepted', answer: [200, { success: true }] satisfies [number, object] }])(
  'only an account whose deletion is accepted loses token and credentials: $name',
  async ({ name, answer }) => {
    answerCalls(answer ? { 'auth/deactivate': answer } : {});
    await open(EditProfileView);
    await press('btn_secondary_link_btn_btn_delete_account');
    // The link has only opened the confirmation. Its onContinue is called through the props of the
    // element, which stands in for the user's consent and starts the request.
    await act(async () => screen.UNSAFE_getByProps({ testID: 'edit_profile_view' }).props.onContinue());

    const isClosed = name === 'accepted';
    expect(screen.queryByTestId('vw_answer_title') !== null).toBe(isClosed);
    // Token and credentials are compared as a pair, so a deletion that clears just one of them
    // fails, as does a refused one that clears either.
    expect([accessToken.get() === null, (await checkRememberMe()).kind === 'absent']).toEqual([isClosed, isClosed]);
  },
);

// After an accepted deletion the user still counts as signed in while the farewell is shown. These
// cases cover what happens when it is left.
describe('the farewell', () => {
  async function openFarewell() {
    answerCalls({ 'auth/deactivate': [200, { success: true }] });
    const windows = new PageWindows();
    // Does nothing until the page renders and puts its state setter here. That lets the code
    // outside the component change the page's sight later.
    let show = (_sight: Sight) => {};
    const store = await open(() => {
      const [sight, setSight] = useState<Sight>('shown');
      show = setSight;
      return (
        <WindowsOfPage value={windows}>
          <PageSight value={sight}>
            <EditProfileView />
          </PageSight>
        </WindowsOfPage>
      );
    });
    await press('btn_secondary_link_btn_btn_delete_account');
    await act(async () => screen.UNSAFE_getByProps({ testID: 'edit_profile_view' }).props.onContinue());
    // A precondition for the cases below: if the user were signed out already, finding loginstatus
    // false later would prove nothing.
    expect(store.getState().user.loginstatus).toBe(true);
    return {
      store,
      cover: () => act(() => show('hidden')),
      // The flag is set before unmounting, so that cleanup run by the unmount already finds it
      // true.
      takeAway() {
        windows.areGone = true;
        screen.unmount();
      },
    };
  }

  // Covering leaves the page mounted but hidden, whereas taking it away unmounts it. Both must end
  // in a sign-out, which runs on its own after the call, hence the wait.
  test.each(['cover', 'takeAway'] as const)('lets nobody go on in the closed account: %s', async leave => {
    const farewell = await openFarewell();
    farewell[leave]();
    await waitFor(() => expect(farewell.store.getState().user.loginstatus).toBe(false));
  });

  test('that a refused session takes away starts no sign-out of its own, which would lead elsewhere', async () => {
    const { store, takeAway } = await openFarewell();
    // Watched only from here on, so calls made while the farewell was being opened don't count.
    const forget = jest.spyOn(accessToken, 'forget');
    // Not awaited until the page is gone, so that the unmount falls after this sign-out has begun.
    // Awaiting it at once would test another order.
    const signOut = store.dispatch(logoutUserForcefully());
    takeAway();
    await signOut;
    expect(forget).not.toHaveBeenCalled();
  });
});

// The href is a bare word and not a full address, so resolving it against some base would change
// it. The handler must get exactly "gdpr".
test('a link of the farewell arrives as it was written', async () => {
  const onLinkPress = jest.fn();
  render(<HtmlMessageView html='<p><a href="gdpr">Privacy</a></p>' onLinkPress={onLinkPress} />);
  await userEvent.press(screen.getByText('Privacy'));
  expect(onLinkPress).toHaveBeenCalledWith('gdpr');
});
