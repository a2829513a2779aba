/*
 * Runs the log-in's reducer through whole stories, without a screen, a store or a network. Each
 * case lists events, which `react` takes one after another from the same start, and the tasks it
 * returns are gathered but not carried out. Where a task would have an outcome, the case writes
 * that outcome as its next event. At the end both the state and the order of the tasks are
 * compared, so a case fails when a popup is wrong as well as when something is done too often, too
 * early or not at all.
 */
import { LoginSteps } from '@/config/codes/loginVocabulary';
import type { SignInName } from '@/features/session/signIn/provider';
import type { UserIdStatus } from '@/features/session/signIn/signIn';

import { type LoginEvent, type LoginRules, type LoginState, type LoginTask, loginStart, react } from './loginFlow';

/**
 * All market differences are off, so a case names just the rules it depends on and the others take
 * the plain way.
 */
const noRules: LoginRules = { isMigrationSite: false, hasTermsStep: false, migratesWithoutTerms: false };
/**
 * The same number goes into the credentials, the refusal, the look-up and the migration answer, so
 * an expected `phoneNumber: phone` shows that it was carried through the flow.
 */
const phone = '501234101';
const credentials = { mobile: phone, password: 'Snacks2024' };

const submitted = { type: 'submitted', credentials, remember: true } as const;
/**
 * Not locked, so it leads to a look-up of the user. The case of a locked user overrides `isLocked`
 * and gets no look-up.
 */
const refused = { type: 'refused', name: { mobile: phone }, isLocked: false } as const;
/**
 * The name is a phone number unless a case gives another. With a mail address, the same answer
 * about the user ends as a refusal, because there is no number to check.
 */
const userIs = (user: UserIdStatus, name: SignInName = { mobile: phone }): LoginEvent => ({
  type: 'userLookedUp',
  name,
  user,
});
/**
 * All three values are needed to get as far as `checkNumber`. Without `numberUpdateInProgress` the
 * user counts as merely inactive, and with another `oktaStatus` the change is treated as a
 * refusal.
 */
const numberChange = { status: 'INACTIVE', numberUpdateInProgress: true, oktaStatus: 'DEPROVISIONED' };
const changingNumber = userIs(numberChange);
/**
 * Success follows from the code: none means that a code is on its way to the phone, '110' locks
 * further codes without a popup, and '104' ends as a refusal.
 */
const numberChecked = (errorCode = ''): LoginEvent => ({
  type: 'numberChecked',
  result: { success: errorCode === '', errorCode },
});
/**
 * Called with nothing, it is an answer with neither a status nor a code, which ends as a refusal.
 * The code '125' without a status leads to a look-up instead.
 */
const migration = (migrationStatus?: string, errorCode?: string): LoginEvent => ({
  type: 'migrationChecked',
  phone,
  answer: { migrationStatus, errorCode },
});
/**
 * `true` opens the dialog for the mailed code, 'locked' sets the lock, and `false` shows the
 * failure popup and lifts an earlier lock.
 */
const mailCode = (result: boolean | string): LoginEvent => ({ type: 'mailCodeSent', result });

interface Case {
  name: string;
  rules?: Partial<LoginRules>;
  /**
   * Need not begin with a submit: `react` doesn't check whether an event fits the step, so a case
   * can start in the middle, as with an accepted phone code.
   */
  events: LoginEvent[];
  /** What is different from the start. */
  ends: Partial<LoginState>;
  /** What is done outside, in its order. */
  does: LoginTask['do'][];
}

/**
 * What one refusal leaves behind: the popup, and the counter raised from 0 to 1. A lost connection
 * or a missing account shows the same popup but leaves the counter at 0, so those cases spell out
 * the popup alone.
 */
const failure: Partial<LoginState> = { popup: { kind: 'failed' }, loginFailed: 1 };

// The counter shows why order matters: the first refusal raises `loginFailed` from 0 to 1, closing
// the popup leaves it at 1, and the second refusal makes it 2. As the number differs, an effect
// that depends on it runs again. The migration cases work in a similar way: the first submit only
// checks the number, and the one after a 'COMPLETED' answer signs in, because the status is kept
// in the state between them.
test.each<Case>([
  {
    name: 'a sign-in with an account leads on once',
    events: [submitted, { type: 'signedIn' }, { type: 'storesKnown', next: { kind: 'home' } }],
    ends: {},
    does: ['signIn', 'open'],
  },
  {
    name: 'one without an account is taken back after the popup',
    events: [submitted, { type: 'accountMissing' }],
    ends: { popup: { kind: 'failed' } },
    does: ['signIn', 'endSession'],
  },
  {
    name: 'a lost connection marks no field as wrong',
    events: [submitted, { type: 'unanswered' }],
    ends: { popup: { kind: 'failed' } },
    does: ['signIn'],
  },
  {
    name: 'a locked user is not looked up, and forgotten',
    events: [submitted, { ...refused, isLocked: true }],
    ends: { popup: { kind: 'locked' } },
    does: ['signIn', 'report', 'forgetCredentials'],
  },
  {
    name: 'each refusal marks the fields anew',
    events: [refused, userIs({ status: 'ACTIVE' }), { type: 'popupClosed' }, refused, userIs({})],
    ends: { popup: { kind: 'failed' }, loginFailed: 2 },
    does: ['lookUpUser', 'noteRefusal', 'lookUpUser', 'noteRefusal'],
  },
  {
    name: 'an inactive user is told so little, also when the code says more',
    events: [refused, userIs({ status: 'INACTIVE', errorCode: '113' })],
    ends: failure,
    does: ['lookUpUser', 'noteRefusal', 'report'],
  },
  {
    name: 'an unknown customer gets another popup and no marks',
    events: [refused, userIs({ errorCode: '113' })],
    ends: { popup: { kind: 'unknownUser' } },
    does: ['lookUpUser', 'report'],
  },
  {
    name: 'a number change that the identity provider does not know of is a refusal',
    events: [userIs({ status: 'INACTIVE', numberUpdateInProgress: true, oktaStatus: 'ACTIVE' })],
    ends: failure,
    does: ['noteRefusal'],
  },
  {
    name: 'nothing can be proved for who signs in with a mail address',
    events: [userIs(numberChange, { email: 'owner606@mail.test' })],
    ends: failure,
    does: ['noteRefusal'],
  },
  {
    name: 'a new number is proved by phone, and the new password signs in',
    events: [
      changingNumber,
      numberChecked(),
      { type: 'codeDialogClosed' },
      { type: 'phoneCodeAccepted' },
      { type: 'passwordSaved', password: 'Crisps2025' },
    ],
    ends: { phoneNumber: phone, loginStep: LoginSteps.LoginVerificationStep },
    does: ['checkNumber', 'signIn'],
  },
  {
    name: 'it is proved by mail, and the way back is the same',
    events: [
      changingNumber,
      numberChecked(),
      { type: 'codeDialogClosed' },
      { type: 'mailPreferred' },
      { type: 'mailEntered', email: 'owner@mail.test' },
      mailCode(true),
      { type: 'codeDialogClosed' },
      { type: 'mailCodeAccepted' },
      { type: 'wentBack' },
    ],
    ends: {
      phoneNumber: phone,
      userEmail: 'owner@mail.test',
      isEmailVerification: true,
      loginStep: LoginSteps.EmailVerificationStep,
    },
    does: ['checkNumber', 'sendMailCode'],
  },
  {
    name: 'too many wrong codes',
    events: [changingNumber, numberChecked('110')],
    ends: { phoneNumber: phone, isCodeLocked: true },
    does: ['checkNumber'],
  },
  {
    name: 'a code by mail that is locked',
    events: [mailCode('locked')],
    ends: { isCodeLocked: true },
    does: [],
  },
  {
    name: 'a code by mail that fails',
    events: [mailCode('locked'), { type: 'codeLockOver' }, mailCode(false)],
    ends: { popup: { kind: 'failed' } },
    does: [],
  },
  {
    name: 'a number that is refused',
    events: [changingNumber, numberChecked('104')],
    ends: { ...failure, phoneNumber: phone },
    does: ['checkNumber', 'noteRefusal'],
  },
  {
    name: 'Romania: the terms come before the password, and the way back leads through them',
    rules: { hasTermsStep: true, migratesWithoutTerms: true },
    events: [
      { type: 'phoneCodeAccepted' },
      { type: 'termsTicked', isTicked: true },
      { type: 'termsAccepted' },
      { type: 'wentBack' },
    ],
    ends: { termsConditions: true, loginStep: LoginSteps.TermsConditionsVerificationStep },
    does: [],
  },
  {
    name: 'Romania: but not for who moves to the new log-in',
    rules: { isMigrationSite: true, hasTermsStep: true, migratesWithoutTerms: true },
    events: [submitted, migration('READY'), { type: 'codeDialogClosed' }, { type: 'phoneCodeAccepted' }],
    ends: { phoneNumber: phone, userMigrationStatus: 'READY', loginStep: LoginSteps.CreatePasswordStep },
    does: ['checkMigration', 'sendPhoneCode', 'report'],
  },
  {
    name: 'a new password whose first sign-in gets no answer is typed on the log-in form',
    rules: { isMigrationSite: true },
    events: [
      submitted,
      migration('READY'),
      { type: 'codeDialogClosed' },
      { type: 'phoneCodeAccepted' },
      { type: 'passwordSaved', password: 'Crisps2025' },
      { type: 'unanswered' },
    ],
    ends: { phoneNumber: phone, userMigrationStatus: 'COMPLETED', popup: { kind: 'failed' } },
    does: ['checkMigration', 'sendPhoneCode', 'report', 'signIn'],
  },
  {
    name: 'a first code that does not go out leaves the dialog open, without a notice that it was sent',
    rules: { isMigrationSite: true },
    events: [submitted, migration('READY'), { type: 'phoneCodeLost' }],
    ends: { phoneNumber: phone, userMigrationStatus: 'READY', codeSentTo: 'phone', isPhoneCodeLost: true },
    does: ['checkMigration', 'sendPhoneCode', 'report'],
  },
  {
    name: 'who has moved signs in at the second press',
    rules: { isMigrationSite: true },
    events: [submitted, migration('COMPLETED'), submitted],
    ends: { userMigrationStatus: 'COMPLETED' },
    does: ['checkMigration', 'report', 'signIn'],
  },
  {
    name: 'who can neither move nor sign in is looked up',
    rules: { isMigrationSite: true },
    events: [submitted, migration(undefined, '125')],
    ends: {},
    does: ['checkMigration', 'lookUpUser'],
  },
  {
    name: 'a move of which nobody knows',
    rules: { isMigrationSite: true },
    events: [submitted, migration()],
    ends: failure,
    does: ['checkMigration', 'noteRefusal', 'report'],
  },
  {
    name: 'a mail address has nothing to move',
    rules: { isMigrationSite: true },
    events: [{ ...submitted, credentials: { email: 'owner101@mail.test', password: 'Snacks2024' } }],
    ends: {},
    does: ['signIn'],
  },
  {
    name: 'a browser sign-in that fails is told of, one that was closed is not',
    events: [
      { type: 'browserChosen' },
      { type: 'refusedInBrowser', isCancelled: false },
      { type: 'refusedInBrowser', isCancelled: true },
    ],
    ends: {},
    does: ['signInByBrowser', 'endTry', 'tellOfBrowserFailure', 'endTry'],
  },
  {
    name: 'a user whose stores are all unverified is signed out under the popup',
    events: [
      { type: 'signedIn' },
      { type: 'storesKnown', next: { kind: 'unverified', isCancelled: true, issueLink: '' } },
    ],
    ends: { popup: { kind: 'unverified', isCancelled: true, issueLink: '' } },
    does: ['signOut'],
  },
  { name: 'the way back from the first step', events: [{ type: 'wentBack' }], ends: {}, does: ['leave'] },
])('$name', ({ rules, events, ends, does }) => {
  // Every case starts from the shared `loginStart`. That is sound as long as `react` returns new
  // objects and leaves the one it was given unchanged.
  let state = loginStart;
  const tasks: LoginTask[] = [];
  for (const event of events) {
    // The case's rules lie over the plain ones and stay the same for all its events.
    const [next, ...more] = react(state, event, { ...noRules, ...rules });
    state = next;
    tasks.push(...more);
  }
  // `toEqual` takes a key that is undefined for one that is absent. A closed popup or dialog
  // leaves such keys behind, and they need no mention in `ends`; anything else that differs from
  // the start does.
  expect(state).toEqual({ ...loginStart, ...ends });
  // Compares the kinds of tasks and their order over all events together, not what they carry,
  // such as a phone number or a report's text.
  expect(tasks.map(task => task.do)).toEqual(does);
});
