/*
 * Describes the session's loaders as one table and hands it to `testLoaders`, which they all
 * share. Each row pairs a call, made with small sample parameters, with the address it belongs to
 * and a sample answer, and adds fields such as `takes`, `scope` or `isSentAgain` where they apply.
 * Rows with the same answer spread a common constant, so a change to that constant reaches all of
 * them. The sending function is mocked, so the answers come from the table and not from a server.
 */
import { testLoaders } from '@/testing/loaderTables';

import { getAccountAction, updateAccountAction, updateTermsConditionAction } from './account/account';
import {
  changePasswordAction,
  deactivateAccountAction,
  newEmailVerifyAction,
  newPhoneNumberVerifyAction,
  phoneNumberUpdateAction,
} from './account/credentials';
import { getJiraStatusAction, updateJiraStatusAction } from './account/enrolment';
import { storeImageUploadAction, storeNickNameUpdateAction, userImageUploadAction } from './account/pictures';
import { getWelcomeSurveyAction, sendUserFeedbackAction, sendWelcomeSurveyResponseAction } from './account/surveys';
import { loginAction, verifyMigrationStatus, verifyUserProfileId } from './signIn/signIn';
import { getRewardPointsAction, handleWatchedActivityAction, logUserActivityAction } from './stores/points';
import { fetchCreditInformationData } from './stores/stores';
import { validateProfileAction, validateResetPaswordAction, verifyCodeAction } from './verification/recovery';
import {
  emailToCallCenterAction,
  getStoreDetailAction,
  handleResendOtpAction,
  registerUserDetails,
  verifyMobileProfileAction,
  verifyRegisterCodeAction,
  verifyStoreAction,
  verifyUserProfileAction,
} from './verification/registration';

// Only `send` is replaced; the rest of the module stays real, so code that uses its other exports
// still works. Jest hoists this call above the imports, so the loaders get the mock as well.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The sample store of the whole table. Its id `100` returns in the requests and in the
 * `points/100` address, and its `taxId` in the enrolment's answer, so these must be changed
 * together.
 */
const store = { storeId: '100', default: true, permissions: 'CEDO', taxId: 'T1', points: 7 };
/**
 * Shared by the load of the account and the two changes to it, which have the same address and get
 * the whole account back. `as const` keeps `scope` a literal instead of widening it to `string`.
 */
const account = {
  address: 'account',
  answer: { customers: { id: 7, contact: [store], termsAccepted: [{ contentId: 'terms' }] } },
  takes: ['customers.termsAccepted'],
  scope: 'signIn',
} as const;
/**
 * The `taxId` is that of `store`, which both enrolment rows send in `storeData`, so the answer
 * belongs to a store of the request.
 */
const enrolment = {
  address: 'jiraEnrolledStatus',
  answer: { tin: [{ taxId: 'T1', enrolledJiraStatus: 'Done' }] },
  takes: ['{}', 'tin'],
  scope: 'signIn',
} as const;
/**
 * Has no address, because the user's picture goes to another one than the store's picture and
 * nickname. Each row adds its own.
 */
const picture = { answer: { success: { imageURL: 'https://cdn.test/1.png', nickName: 'Corner' } }, takes: ['{}'] };
/**
 * For the rows that get a bare success and have the `signIn` scope. It sets no `takes`, so a row
 * can add that before or after the spread.
 */
const accepted = { answer: { success: true }, scope: 'signIn' } as const;

testLoaders([
  { name: 'the account', load: api => api(getAccountAction, {}), ...account },
  { name: 'a change of the account', load: api => api(updateAccountAction, { firstName: 'Ana' }), ...account },
  { name: 'accepted terms', load: api => api(updateTermsConditionAction, { termsAccepted: [] }), ...account },
  { name: 'the enrolment', load: api => api(getJiraStatusAction, { storeData: [store] }), ...enrolment },
  {
    name: 'the enrolment again',
    // The current store is named by its id and must be in `storeData`: `100` is the id of `store`.
    load: api => api(updateJiraStatusAction, { storeData: [store], currentStoreId: '100' }),
    ...enrolment,
  },
  {
    name: "the user's picture",
    // Names no store, unlike the two rows below, since the picture belongs to the user.
    load: api => api(userImageUploadAction, { imagebase64: 'AA' }),
    address: 'account/customerImage',
    scope: 'signIn',
    ...picture,
  },
  {
    name: "the store's picture",
    load: api => api(storeImageUploadAction, { storeId: '100', imagebase64: 'AA' }),
    address: 'account/storeMapImage',
    ...picture,
  },
  {
    name: "the store's nickname",
    // Shares its address with the store's picture; the two requests differ only in carrying
    // `nickName` or `imagebase64`.
    load: api => api(storeNickNameUpdateAction, { storeId: '100', nickName: 'Corner' }),
    address: 'account/storeMapImage',
    ...picture,
  },
  {
    name: 'the balance',
    // The store's id becomes part of the address: `100` leads to `points/100`.
    load: api => api(getRewardPointsAction, { storeId: '100' }),
    address: 'points/100',
    answer: { points: 12 },
    takes: ['{}'],
  },
  {
    name: 'the points for signing in',
    // Uses the same address as the balance above, but reports an activity. The answer keeps the
    // points just earned (5) apart from the new balance (12), and the state starts with the store
    // that the points are for.
    load: api => api(logUserActivityAction, { storeId: '100', activityType: 'login' }),
    address: 'points/100',
    isSentAgain: true,
    answer: { loginPointsEarned: 5, rewardPoints: 12 },
    takes: ['{}'],
    scope: 'signIn',
    state: { store: { allStores: [store] } },
  },
  {
    name: 'the points for an activity',
    // The answer calls the balance `point`, where the row for the balance has `points`.
    load: api => api(handleWatchedActivityAction, { activitySlug: 'video', tag: 'videoActivity' }),
    address: 'activity',
    isSentAgain: true,
    answer: { success: true, point: 12 },
  },
  {
    name: 'the credit',
    load: api => api(fetchCreditInformationData, { payerId: '1' }),
    address: 'credit-management',
    answer: { creditLimit: 500 },
    takes: ['{}'],
  },
  {
    name: 'the welcome survey',
    // Takes no parameters, and is the one row whose answer is a list, hence `[]` in `takes` and
    // not `{}`.
    load: api => api(getWelcomeSurveyAction),
    address: 'survey',
    answer: [{ title: 'welcome', question: { en: 'How?' }, answer: [{ en: 'So' }] }],
    takes: ['[]'],
  },
  {
    name: 'an answer to the welcome survey',
    // Besides its own answer the row supplies one for the `account` address, with status 200 and
    // the shared account as its body.
    load: api => api(sendWelcomeSurveyResponseAction, { answer: { survey: [] } }),
    address: 'survey',
    isSentAgain: true,
    answer: { success: true },
    others: { account: [200, account.answer] },
    scope: 'signIn',
  },
  {
    name: 'feedback',
    load: api => api(sendUserFeedbackAction, { storeId: '100', storeName: 'Corner', note: 'Thanks' }),
    address: 'sendFeedbackForm',
    isSentAgain: true,
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'the stores of who registers',
    load: api => api(getStoreDetailAction, { taxId: 'T1' }),
    address: 'auth/stores',
    answer: { data: [store] },
    scope: 'always',
  },
  {
    name: 'a number to prove',
    load: api => api(verifyMobileProfileAction, { mobileNumber: '600' }),
    address: 'auth/validateProfile',
    ...accepted,
  },
  {
    name: 'a code',
    load: api => api(verifyRegisterCodeAction, { userId: '600', code: '123456' }),
    address: 'auth/verifyCode',
    takes: ['{}'],
    ...accepted,
  },
  {
    name: 'another code',
    load: api => api(handleResendOtpAction, { otpType: 'Phone', otpId: '600', userId: '600' }),
    address: 'auth/resendOtp',
    ...accepted,
  },
  {
    name: 'a forgotten password',
    // This row and the next two follow the steps of a recovery: the user's name yields a recovery
    // token, that token and a code allow a reset, and a state token with the new password ends it.
    // Each row still stands alone, so the sample tokens need not match.
    load: api => api(validateProfileAction, { userIdType: 'Phone', username: '600' }),
    address: 'auth/forgotpwd',
    answer: { status: 'RECOVERY', recoveryToken: 'token' },
    scope: 'always',
  },
  {
    name: 'the code of a recovery',
    load: api => api(verifyCodeAction, { username: '600', recoveryToken: 't', code: '1' }),
    address: 'auth/forgotpwd/verifyRecovery',
    answer: { status: 'PASSWORD_RESET' },
    takes: ['{}'],
    scope: 'always',
  },
  {
    name: 'the password of a recovery',
    load: api => api(validateResetPaswordAction, { stateToken: 't', newPassword: 'b' }),
    address: 'auth/credentials/reset_password',
    answer: { status: 'SUCCESS' },
    scope: 'always',
  },
  {
    name: 'who registers',
    load: api => api(verifyUserProfileAction, { taxId: 'T1' }),
    address: 'auth/validateTaxId',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'a new user',
    load: api => api(registerUserDetails, { profile: { userId: '600' } }),
    address: 'auth',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'a store to sign up for',
    load: api => api(verifyStoreAction, { storeId: '1' }),
    address: 'auth/verifyStore',
    answer: { success: true },
    takes: ['{}'],
    scope: 'always',
  },
  {
    name: 'a request to the call centre',
    load: api => api(emailToCallCenterAction, { phone: '600' }),
    address: 'auth/emailtocallcentre',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'a user id',
    load: api => api(verifyUserProfileId, { userId: '600' }),
    address: 'auth/verifyUserId',
    answer: { status: 'INACTIVE' },
    scope: 'always',
  },
  {
    name: 'the move to the new log-in',
    load: api => api(verifyMigrationStatus, { userIdType: 'Phone', userId: '600' }),
    address: 'auth/verifyMigrationStatus',
    answer: { migrationStatus: 'READY' },
    takes: ['{}'],
    scope: 'always',
  },
  {
    name: 'a sign-in at the main API',
    load: api => api(loginAction, {}),
    address: 'auth/login',
    answer: { token: 't' },
    takes: ['{}'],
    scope: 'always',
  },
  {
    name: 'a code for a new number',
    // `601` is the new number, here and in the row that changes it, while `600` is the user's
    // number elsewhere in the table.
    load: api => api(newPhoneNumberVerifyAction, { userIdType: 'Phone', newUserId: '601' }),
    address: 'auth/newUserIdOTP',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'a code for a new mail address',
    load: api => api(newEmailVerifyAction, { userIdType: 'Email', userId: '600', email: 'a@b.test' }),
    address: 'auth/newEmailOTP',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'a new number',
    // The new id and the password travel in separate parts of the request, and the password is
    // wrapped in an object with a `value`.
    load: api =>
      api(phoneNumberUpdateAction, { profile: { newUserId: '601' }, credentials: { password: { value: 'b' } } }),
    address: 'auth/changeUserId',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'the end of the account',
    load: api => api(deactivateAccountAction),
    address: 'auth/deactivate',
    answer: { success: true },
    scope: 'always',
  },
  {
    name: 'a new password',
    // Both passwords are wrapped in `value`, as they are for a change of number.
    load: api => api(changePasswordAction, { user_id: {}, oldPassword: { value: 'a' }, newPassword: { value: 'b' } }),
    address: 'auth/changepwd',
    answer: { password: {} },
    scope: 'always',
  },
]);
