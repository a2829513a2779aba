/*
 * Sends the calls about passwords, one-time codes, registration and migration through a test store
 * to a back end whose answers are set by path, and checks both what each call resolves to and what
 * it leaves in the user state. `answerCalls` has to run before the dispatch it is meant for, and a
 * later call replaces the answers of an earlier one; with `{}` no path is answered, as without a
 * connection. Tables of senders keyed by path let one test body serve several endpoints. The
 * access token and the remembered password live outside the store, so a new store does not reset
 * them.
 */
import {
  changePasswordAction,
  newPhoneNumberVerifyAction,
  phoneNumberUpdateAction,
} from '@/features/session/account/credentials';
import type { UserState } from '@/features/session/types';
import {
  validateProfileAction,
  validateResetPaswordAction,
  verifyCodeAction,
} from '@/features/session/verification/recovery';
import {
  handleResendOtpAction,
  registerUserDetails,
  verifyMobileProfileAction,
  verifyRegisterCodeAction,
  verifyStoreAction,
  verifyUserProfileAction,
} from '@/features/session/verification/registration';
import { oidc } from '@/platform/oidc';
import { createReduxApi } from '@/state/calls/reduxApi';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';

import { rememberMeRequest } from './rememberMe';
import { verifyMigrationStatus, verifyUserProfileId } from './signIn';

// Jest lifts this above the imports, so the actions imported above already get the replaced
// `send`. The other exports of the module stay real, since replacing the whole module would leave
// them undefined for whoever imports them.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * A new store for each call keeps tests apart. `user` is a function because a dispatch replaces
 * the state object: a value taken at the start would still show the old state after a call.
 */
function start(user: Partial<UserState> = {}) {
  const store = createTestStore({ user });
  return { user: () => store.getState().user, store, dispatchApi: createReduxApi(store).dispatchApi };
}

const password = { value: 'N3wPassword' };
const username = '600100200@shop.test';

type Start = ReturnType<typeof start>;
/**
 * The key is the path that the call is sent to, and serves both to set its answer and to name the
 * test. The reset asks for `dispatchApi` alone, so that a test which builds its own store can use
 * it too.
 */
const passwords = {
  'auth/credentials/reset_password': ({ dispatchApi }: Pick<Start, 'dispatchApi'>) =>
    dispatchApi(validateResetPaswordAction, { stateToken: 'state', newPassword: password.value }),
  'auth/changeUserId': ({ dispatchApi }: Start) =>
    dispatchApi(phoneNumberUpdateAction, { profile: { newUserId: username }, credentials: { password } }),
  auth: ({ dispatchApi }: Start) =>
    dispatchApi(registerUserDetails, { profile: { userId: username }, credentials: { password } }),
};

describe.each(Object.entries(passwords))('a new password sent to %s', (path, send) => {
  // 128 with 400 is an answer like any other; 127, 130 and 132 make the call fail.
  test.each([
    [200, '127'],
    [400, '127'],
    [400, '128'],
    [400, '130'],
    [400, '132'],
    [403, '132'],
    [500, ''],
    [204, ''],
  ])('is refused with %s and the reason "%s"', async (status, errorCode) => {
    const app = start();
    // An empty reason stands for a body without a code: `[500, '']` sends `{}`, and the expected
    // result still has `errorCode: ''`, not undefined.
    answerCalls({ [path]: [status, { errorCode: errorCode || undefined }] });
    expect(await send(app)).toEqual({ success: false, errorCode });
    // A refusal has to end the loading state just as a success does, or the app would go on
    // waiting.
    expect(app.store.getState().global.loading).toBe(false);
  });

  test('is refused without a connection, and accepted', async () => {
    answerCalls({});
    expect(await send(start())).toEqual({ success: false, errorCode: '' });
    answerCalls({ [path]: [200, { success: true, status: 'SUCCESS' }] });
    expect(await send(start())).toEqual({ success: true, errorCode: '' });
  });
});

// The status alone does not decide: 200 with the code 130 is a refusal, while 200 with a
// `password` and no `success` flag is accepted. The code 118 is the expired session, which says
// nothing about the password entered, so it comes back as '' like the 500.
test.each([
  [200, { password: {} }, { success: true, errorCode: '' }],
  [200, { errorCode: '130' }, { success: false, errorCode: '130' }],
  [400, { errorCode: '129' }, { success: false, errorCode: '129' }],
  [401, { errorCode: '118' }, { success: false, errorCode: '' }],
  [500, {}, { success: false, errorCode: '' }],
])('a changed password answered with %s %j', async (status, body, result) => {
  answerCalls({ 'auth/changepwd': [status, body] });
  const request = { user_id: { value: username }, oldPassword: { value: 'Old' }, newPassword: password };
  expect(await start().dispatchApi(changePasswordAction, request)).toEqual(result);
});

const settings = {
  ...passwords,
  'auth/changepwd': ({ dispatchApi }: Start) =>
    dispatchApi(changePasswordAction, {
      user_id: { value: username },
      oldPassword: { value: 'Old' },
      newPassword: password,
    }),
};

test.each(Object.entries(settings))(
  'a password whose answer from %s was lost is set when the provider takes it',
  async (_, send) => {
    const tokens = { access_token: 'new' };
    // The first sign-in succeeds and all later ones fail, so the same lost answer is seen once
    // with the new password in force and once without.
    const signIn = jest
      .spyOn(oidc, 'signIn')
      .mockResolvedValueOnce({ ok: true, tokens })
      .mockResolvedValue({ ok: false });
    // Drops calls recorded so far but keeps the two outcomes set above; `mockReset` would lose
    // those as well.
    signIn.mockClear();
    answerCalls({});
    // The reset request carries no user name, only a state token, so the name that the sign-in is
    // expected with has to come from `forgetEmail`.
    expect(await send(start({ forgetEmail: username }))).toMatchObject({ success: true });
    expect(await send(start({ forgetEmail: username }))).toMatchObject({ success: false });
    // One attempt for each send, with the new password and never the old one, even for the change
    // that sends both.
    expect(signIn.mock.calls).toEqual(Array(2).fill([{ username, password: password.value }]));
    signIn.mockRestore();
  },
);

// The sign-in that tests the password returns the token "new" in every row. Only the changed user
// id takes it over; for a reset or a registration the attempt is mere proof, and the session that
// was there must survive it.
test.each<[keyof typeof settings, string]>([
  ['auth/changeUserId', 'new'],
  ['auth/credentials/reset_password', 'of who is signed in'],
  ['auth', 'of who is signed in'],
])('a lost answer from %s leaves the session of who is signed in with the token "%s"', async (path, token) => {
  await accessToken.set('of who is signed in');
  const signIn = jest.spyOn(oidc, 'signIn').mockResolvedValue({ ok: true, tokens: { access_token: 'new' } });
  answerCalls({});
  await settings[path](start({ loginstatus: true, forgetEmail: username }));
  expect(accessToken.get()).toBe(token);
  signIn.mockRestore();
  await accessToken.remove();
});

const codeCalls = {
  'auth/forgotpwd': ({ dispatchApi }: Start) => dispatchApi(validateProfileAction, { userIdType: 'Phone', username }),
  'auth/forgotpwd/verifyRecovery': ({ dispatchApi }: Start) =>
    dispatchApi(verifyCodeAction, { username, recoveryToken: 'recovery', code: '123456' }),
  'auth/verifyCode': ({ dispatchApi }: Start) =>
    dispatchApi(verifyRegisterCodeAction, { userId: username, code: '123456' }),
  'auth/resendOtp': ({ dispatchApi }: Start) =>
    dispatchApi(handleResendOtpAction, { otpType: 'Phone', otpId: '600100200', userId: username }),
  'auth/newUserIdOTP': ({ dispatchApi }: Start) =>
    dispatchApi(newPhoneNumberVerifyAction, { userIdType: 'Phone', newUserId: username }),
};

// The same code can mean different things by path: 109 is `false` when a recovery starts but 'otp
// expired' when its code is checked, and 131 is '123' there but `false` for a registration. A
// number counts like its text, as 110 shows. For the two code checks `undefined` means that
// nothing was learned about the code, as with 500 or the expired session 118.
test.each<[keyof typeof codeCalls, number, object, unknown]>([
  ['auth/forgotpwd', 200, { status: 'RECOVERY' }, true],
  ['auth/forgotpwd', 400, { errorCode: '110' }, 'locked'],
  ['auth/forgotpwd', 401, { errorCode: '105' }, 'wrong otp'],
  ['auth/forgotpwd', 400, { errorCode: '109' }, false],
  ['auth/forgotpwd', 400, { errorCode: '114' }, '114'],
  ['auth/forgotpwd/verifyRecovery', 200, { status: 'PASSWORD_RESET' }, true],
  ['auth/forgotpwd/verifyRecovery', 400, { errorCode: '109' }, 'otp expired'],
  ['auth/forgotpwd/verifyRecovery', 400, { errorCode: '131' }, '123'],
  ['auth/forgotpwd/verifyRecovery', 401, { errorCode: '106' }, 'wrong otp'],
  ['auth/forgotpwd/verifyRecovery', 500, {}, undefined],
  ['auth/verifyCode', 200, { success: true }, true],
  ['auth/verifyCode', 200, { errorCode: 110 }, 'locked'],
  ['auth/verifyCode', 400, { errorCode: '131' }, false],
  ['auth/verifyCode', 401, { errorCode: '105' }, 'wrong otp'],
  ['auth/verifyCode', 401, { errorCode: '118' }, undefined],
  ['auth/verifyCode', 403, { locked: true }, 'locked'],
  ['auth/verifyCode', 500, {}, undefined],
  ['auth/resendOtp', 200, { success: true }, true],
  ['auth/resendOtp', 400, { errorCode: '110' }, 'locked'],
  ['auth/resendOtp', 200, { errorCode: '105' }, false],
  ['auth/newUserIdOTP', 400, { errorCode: '110' }, 'locked'],
  ['auth/newUserIdOTP', 500, {}, false],
])('%s answered with %s %j: %s', async (path, status, body, result) => {
  answerCalls({ [path]: [status, body] });
  // `toBe` keeps `false` and `undefined` apart, which callers need to tell a refusal from a
  // missing verdict.
  expect(await codeCalls[path](start())).toBe(result);
});

test('a recovery passes its tokens on, and a code that came too late takes none', async () => {
  // One store serves the whole recovery, because each step is checked against the tokens that
  // earlier steps left in the state.
  const app = start();
  const { dispatchApi } = app;
  answerCalls({
    'auth/forgotpwd': [200, { status: 'RECOVERY', recoveryToken: 'recovery' }],
    'auth/forgotpwd/verifyRecovery': [200, { status: 'PASSWORD_RESET', stateToken: 'state' }],
  });
  await codeCalls['auth/forgotpwd'](app);
  await codeCalls['auth/forgotpwd/verifyRecovery'](app);
  expect(app.user()).toMatchObject({ recoveryToken: 'recovery', stateToken: 'state' });

  // The refusal brings no token, and the one from the earlier success must stay: 'state' is still
  // there afterwards. Only the accepted reset below uses it up.
  answerCalls({ 'auth/forgotpwd/verifyRecovery': [400, { errorCode: '109' }] });
  await codeCalls['auth/forgotpwd/verifyRecovery'](app);
  expect(app.user().stateToken).toBe('state');
  answerCalls({ 'auth/credentials/reset_password': [200, { status: 'SUCCESS' }] });
  await dispatchApi(validateResetPaswordAction, { stateToken: 'state', newPassword: password.value });
  expect(app.user().stateToken).toBeNull();
  // A recovery that starts without an answer clears the earlier 'recovery' token instead of
  // leaving it for the next code.
  answerCalls({});
  await codeCalls['auth/forgotpwd'](app);
  expect(app.user().recoveryToken).toBeNull();
});

const phone = { mobile: '600100200' };
const mail = { email: 'ana@mail.test' };

test.each([
  { who: phone, recovered: '600100200@shop.test', kept: password.value },
  { who: phone, recovered: '600100201@shop.test', kept: 'Old' },
  // It can be the same user.
  { who: mail, recovered: '600100200@shop.test', kept: undefined },
])(
  'after the recovery of $recovered the password of $who is remembered as "$kept"',
  async ({ who, recovered, kept }) => {
    // Has to come before the reset, which decides what happens to the password already remembered.
    await rememberMeRequest({ ...who, password: 'Old' }, true);
    answerCalls({ 'auth/credentials/reset_password': [200, { status: 'SUCCESS' }] });
    const featureFlags = [{ uid: 'FF.Poland.Config.MobileSuffix', enable: '@shop.test' }];
    const store = createTestStore({ user: { forgetEmail: recovered }, global: { featureFlags } });
    await passwords['auth/credentials/reset_password']({ dispatchApi: createReduxApi(store).dispatchApi });
    expect((await StorageService.getEncryptedItem('rememberMe.password')).value).toBe(kept);
  },
);

test('a registration gathers what was accepted, and a refused identity begins anew', async () => {
  const app = start();
  const identity = { taxId: '123', erpId: '9' };
  const accepted: [number, object] = [200, { success: true }];
  answerCalls({ 'auth/validateTaxId': accepted, 'auth/validateProfile': accepted, 'auth/verifyCode': accepted });
  await app.dispatchApi(verifyUserProfileAction, identity);
  await app.dispatchApi(verifyMobileProfileAction, { mobileNumber: '600100200' });
  await app.dispatchApi(verifyRegisterCodeAction, { userId: username, code: '123456' });
  // Each accepted step adds its own fields to those before; the one-time code is not among them.
  const gathered = { ...identity, mobileNumber: '600100200', userId: username };
  expect(app.user().userRegistrationData).toEqual(gathered);

  // `success: true` is not enough here: the status 'Registered' makes it a refusal without a code.
  // Neither this nor the lost answer after it touches what was gathered; only the refusal with the
  // code 101 empties it.
  answerCalls({ 'auth/validateTaxId': [200, { success: true, status: 'Registered' }] });
  expect(await app.dispatchApi(verifyUserProfileAction, identity)).toEqual({ success: false, errorCode: '' });
  answerCalls({});
  expect(await app.dispatchApi(verifyUserProfileAction, identity)).toEqual({ success: false, errorCode: '' });
  expect(app.user().userRegistrationData).toEqual(gathered);
  answerCalls({ 'auth/validateTaxId': [401, { errorCode: '101' }] });
  expect(await app.dispatchApi(verifyUserProfileAction, identity)).toEqual({ success: false, errorCode: '101' });
  expect(app.user().userRegistrationData).toBeNull();
});

test('a store that can not be checked is no store to sign up for', async () => {
  const check = () => start().dispatchApi(verifyStoreAction, { storeId: '1' });
  answerCalls({ 'auth/verifyStore': [200, { success: true, data: { storeId: '1' } }] });
  expect(await check()).toEqual({ success: true, data: { storeId: '1' } });
  answerCalls({ 'auth/verifyStore': [400, { success: false, data: { code: 2 } }] });
  expect(await check()).toEqual({ success: false, data: { code: 2 } });
  // Without an answer there is no `data` to pass on, unlike the 400 above, whose `data` reaches
  // the caller.
  answerCalls({});
  expect(await check()).toEqual({ success: false });
});

test('a refused migration check tells its code and keeps nothing of the request', async () => {
  const app = start();
  answerCalls({ 'auth/verifyMigrationStatus': [400, { errorCode: '125' }] });
  const status = await app.dispatchApi(verifyMigrationStatus, { userIdType: 'Phone', userId: username });
  expect(status.errorCode).toBe('125');
  expect(app.user().migrationStatus).toEqual(status);
  // Searches the whole user state as text, so that request headers are found however deep a stored
  // error might hold them.
  expect(JSON.stringify(app.user())).not.toMatch(/S3CRET|headers/);
});

test('a typed user id asks for that user alone', async () => {
  const backEnd = answerCalls({ 'auth/verifyUserId': [200, { status: 'INACTIVE' }] });
  expect(await start().dispatchApi(verifyUserProfileId, { userId: 'a+b&c@shop.test' })).toEqual({ status: 'INACTIVE' });
  // Unescaped, the `&` would end the parameter after `a+b` and the `+` could be read as a space,
  // so the question would be about another user. The `@` may stay as it is.
  expect(backEnd.mock.calls[0]?.[0].url).toBe('auth/verifyUserId?userId=a%2Bb%26c@shop.test');
});
