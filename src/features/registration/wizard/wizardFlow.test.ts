/*
 * Tests the Mexican wizard as a pure function, without rendering or requests. Each case plays a
 * list of events from the start state and compares the final state together with the names of the
 * tasks asked for on the way. The later tests check the requests that are built from such a state.
 */
import type { SignUpOption } from '@/features/registration/types';

import { react, type WizardEvent, wizardStart } from './wizardFlow';
import { codeCheckOf, profileRequest } from './wizardRequests';

/**
 * Begins by choosing a sign-in option, then feeds each new state into the next event, as the
 * running wizard would.
 */
function play(signInOption: SignUpOption, events: WizardEvent[]) {
  let state = wizardStart;
  const done: string[] = [];
  for (const event of [{ type: 'optionChosen', signInOption } as const, ...events]) {
    const [next, ...tasks] = react(state, event);
    state = next;
    done.push(...tasks.map(task => task.do));
  }
  // The first task belongs to the choice of the option, which the cases don't care about. Thus a
  // single confirmed store yields just 'workForStore'.
  return { ...state, done: done.slice(1) };
}

const values = { customerId: '7', email: 'a@b.mx' };
const entered: WizardEvent = { type: 'customerEntered', values };
const confirmed: WizardEvent = { type: 'storeConfirmed', values };
const proved: WizardEvent = { type: 'codeAccepted' };
const back: WizardEvent = { type: 'wentBack' };
const google: WizardEvent = {
  type: 'googleAnswered',
  customerId: '7',
  store: { storeId: '7' },
  account: { token: 't', email: 'g@b.mx' },
};
const refused = (errorCode: string): WizardEvent => ({
  type: 'accountAnswered',
  result: { success: false, errorCode },
});
const details = (phone: string): WizardEvent => ({
  type: 'userInfoEntered',
  values: {
    firstName: 'A',
    secondName: 'B',
    secondLastName: 'C',
    phone,
    isTermsConditionsChecked: true,
    isPrivacyPolicyChecked: true,
    isEmailNotificationsChecked: false,
    isNewsletterChecked: false,
  },
});
/**
 * Confirms the shop and has its code accepted. A case repeats it after going back, because the
 * first code is then asked for again.
 */
const mailProved = [confirmed, proved];

/**
 * Expected objects name only the fields that matter, but a "done" list must match in full, so a
 * surplus task fails the case. The cases on proved phones differ in one point: after '1' was
 * proved, returning skips to the password, whereas entering '2' afterwards makes the wizard stop
 * at the user's details again.
 */
const cases: [string, SignUpOption, WizardEvent[], object][] = [
  ['a confirmed store', 'Phone', [confirmed], { showOtpCheckModal: true, done: ['workForStore'] }],
  ['one code by phone', 'Phone', [...mailProved, details('1')], { currentStep: 'choosePassword' }],
  [
    'a second one by mail',
    'Email',
    [...mailProved, details('1')],
    { currentStep: 'userInfo', showOtpCheckModal: true },
  ],
  [
    'a phone that nobody proved',
    'Email',
    [...mailProved, details('1'), back, ...mailProved],
    { currentStep: 'userInfo' },
  ],
  [
    'a proved one',
    'Email',
    [...mailProved, details('1'), proved, back, back, ...mailProved],
    { currentStep: 'choosePassword' },
  ],
  [
    'another one since',
    'Email',
    [...mailProved, details('1'), proved, back, details('2'), back, ...mailProved],
    { currentStep: 'userInfo' },
  ],
  ['a second press for Google', 'Google', [entered, entered], { done: ['askGoogle'] }],
  [
    'one after a refusal',
    'Google',
    [entered, { type: 'customerUnknown', code: 1 }, entered],
    { popup: { code: 1 }, done: ['askGoogle', 'askGoogle'] },
  ],
  [
    'a closed window',
    'Google',
    [entered, { type: 'googleFailed', isCancelled: true }],
    { currentStep: 'customerId', isAskingGoogle: false, done: ['askGoogle'] },
  ],
  [
    'a failed one',
    'Google',
    [{ type: 'googleFailed', isCancelled: false }],
    { currentStep: 'welcome', done: ['tellOfGoogleFailure'] },
  ],
  [
    'Google to the end',
    'Google',
    [google, confirmed, details('1'), proved],
    { currentStep: 'userInfo', done: ['checkPhone', 'signUp'] },
  ],
  ['its phone refused', 'Google', [{ type: 'phoneRefused' }], { popup: { kind: 'genericFailure' } }],
  ['its account refused', 'Google', [refused('')], { popup: { kind: 'genericFailure' } }],
  ['another account refused', 'Phone', [refused('112')], { popup: { kind: 'failure', code: '112' } }],
  ['back from the customer id', 'Phone', [back], { done: ['leave'] }],
];

test.each(cases)('%s', (_name, option, events, end) => {
  expect(play(option, events)).toMatchObject(end);
});

test.each([
  ['Phone', { userIdType: 'Phone', userId: '1@x', mobileNumber: '1' }, 'New'],
  ['Email', { userIdType: 'Email', userId: 'a@b.mx', email: 'a@b.mx' }, 'New'],
  ['Google', { userIdType: 'SSO', userId: 'a@b.mx', phoneNumber: '1' }, 'SSO'],
] as const)('the requests by %s', (signInOption, profile, registrationType) => {
  const registrationData = { ...values, signInOption, phone: '1' };
  const { userId } = profile;
  expect(profileRequest(registrationData, '@x')).toEqual({ erpID: '7', ...profile });
  // At the details step the code goes to the phone. Only by mail does a code have to be generated
  // here, as the phone option proved its number earlier.
  expect(codeCheckOf({ ...wizardStart, registrationData, currentStep: 'userInfo' }, '@x')).toMatchObject({
    sendRequest: { userIdType: signInOption, userId, alternativePhone: '1' },
    verifyRequest: { userId, registrationType },
    shouldGenerateOtpCode: signInOption === 'Email',
  });
});

test('the code that proves a mail address never goes to a phone', () => {
  // Going back from the details leaves the wizard at the customer id with phone '1' already
  // entered. The check there is about the mail address, so the known number must not slip into its
  // request.
  const check = codeCheckOf(play('Email', [...mailProved, details('1'), back]), '@x');
  expect([check.phone, check.sendRequest.alternativePhone]).toEqual([undefined, undefined]);
});
