import { LoginSteps } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { migrationStatus } from '@/config/constants/account';
import type { CodedResult } from '@/features/session/signIn/authAnswer';
import type { TypedCredentials } from '@/features/session/signIn/passwordSignIn';
import type { SignInName } from '@/features/session/signIn/provider';
import type { UserIdStatus } from '@/features/session/signIn/signIn';
import type { MigrationStatus } from '@/features/session/types';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';
import type { ValueOf } from '@/utils/values';

import type { HeldBack, NextScreen } from './nextScreen';

type LoginStep = ValueOf<typeof LoginSteps>;

/** What lies over the screen. */
type Popup =
  | { kind: 'failed' }
  | { kind: 'unknownUser' }
  | { kind: 'locked' }
  /** None of the user's stores has passed its check. */
  | ({ kind: 'unverified' } & HeldBack);

export interface LoginState {
  loginStep: LoginStep;
  popup?: Popup;
  /** Each refusal for which the fields are drawn as wrong gets another number; 0 once the user has begun to mend it. */
  loginFailed: number;

  /** Of the user who has to prove it, as it was typed. */
  phoneNumber: string;
  userEmail: string;
  /** Where a code went that is waited for. */
  codeSentTo?: 'phone' | 'mail';
  /** The code for the phone did not go out; the dialog can have another one sent. */
  isPhoneCodeLost?: boolean;
  /** No more codes are sent for now. */
  isCodeLocked: boolean;
  /** The user proves a mail address in place of the phone number. */
  isEmailVerification: boolean;

  /** Where users move to the new log-in one by one: a "READY" one still has to, a "COMPLETED" one has a password. */
  userMigrationStatus?: ValueOf<typeof migrationStatus>;
  /** The terms are accepted. */
  termsConditions: boolean;
  /** Signed in, with the account loaded. */
  loginRedirectPending: boolean;
}

export const loginStart: LoginState = {
  loginStep: LoginSteps.LoginVerificationStep,
  loginFailed: 0,
  phoneNumber: '',
  userEmail: '',
  isCodeLocked: false,
  isEmailVerification: false,
  termsConditions: false,
  loginRedirectPending: false,
};

/** In what the markets differ. */
export interface LoginRules {
  /** Users move to the new log-in one by one. */
  isMigrationSite: boolean;
  /** Whoever gets a new password accepts the terms first. */
  hasTermsStep: boolean;
  /** Except for who moves to the new log-in. */
  migratesWithoutTerms: boolean;
}

export type LoginEvent =
  | { type: 'submitted'; credentials: TypedCredentials; remember: boolean }
  | { type: 'browserChosen' }
  | { type: 'signedIn' }
  /** Signed in, but the account can't be used. */
  | { type: 'accountMissing' }
  | { type: 'refused'; name: SignInName; isLocked: boolean }
  /** Nobody has said anything about the password. */
  | { type: 'unanswered' }
  | { type: 'refusedInBrowser'; isCancelled: boolean }
  | { type: 'storesKnown'; next: NextScreen }

  // Why someone can't sign in
  | { type: 'userLookedUp'; name: SignInName; user: UserIdStatus }
  | { type: 'numberChecked'; result: CodedResult }
  | { type: 'migrationChecked'; phone: string; answer: MigrationStatus }

  // The way to a new password
  | { type: 'phoneCodeLost' }
  | { type: 'phoneCodeAccepted' }
  | { type: 'mailPreferred' }
  | { type: 'mailEntered'; email: string }
  | { type: 'mailCodeSent'; result: CodeCheckResult }
  | { type: 'mailCodeAccepted' }
  | { type: 'codeDialogClosed' }
  | { type: 'codeLockOver' }
  | { type: 'termsTicked'; isTicked: boolean }
  | { type: 'termsAccepted' }
  | { type: 'stepOpened'; step: LoginStep }
  | { type: 'passwordSaved'; password: string }
  | { type: 'wentBack' }
  | { type: 'fieldsMarked' }
  | { type: 'fieldsTouched' }
  | { type: 'popupClosed' };

/** What is done outside of the flow. Where it has an outcome, an event tells of it. */
export type LoginTask =
  | { do: 'signIn'; credentials: TypedCredentials; remember: boolean }
  | { do: 'signInByBrowser' }
  | { do: 'lookUpUser'; name: SignInName }
  | { do: 'checkNumber'; phone: string }
  | { do: 'checkMigration'; phone: string }
  | { do: 'sendPhoneCode'; phone: string }
  | { do: 'sendMailCode'; phone: string; email: string }
  | { do: 'forgetCredentials' }
  | { do: 'noteRefusal' }
  | { do: 'tellOfBrowserFailure' }
  /** Takes back a session that has only just begun. The screen stays. */
  | { do: 'endSession' }
  /** Leaves nothing of a try that signed nobody in. */
  | { do: 'endTry' }
  | { do: 'signOut' }
  | { do: 'open'; next: NextScreen }
  | { do: 'leave' }
  | { do: 'report'; about: 'login' | 'migration'; text: string };

type Reaction = [state: LoginState, ...tasks: LoginTask[]];

const failed = (state: LoginState, ...tasks: LoginTask[]): Reaction => [
  { ...state, popup: { kind: 'failed' }, loginFailed: state.loginFailed + 1 },
  { do: 'noteRefusal' },
  ...tasks,
];

/** The whole log-in: what follows from an event, and in which order. */
export function react(state: LoginState, event: LoginEvent, rules: LoginRules): Reaction {
  switch (event.type) {
    case 'submitted': {
      const { credentials, remember } = event;
      const { mobile: phone } = credentials;
      // Only phone numbers move, so a mail address has its password already.
      const hasToMove = rules.isMigrationSite && state.userMigrationStatus !== migrationStatus.Completed;
      if (phone !== undefined && hasToMove) return [state, { do: 'checkMigration', phone }];
      return [state, { do: 'signIn', credentials, remember }];
    }
    case 'browserChosen':
      return [state, { do: 'signInByBrowser' }];
    case 'signedIn':
      return [{ ...state, loginRedirectPending: true }];
    case 'unanswered':
      return [{ ...state, popup: { kind: 'failed' } }];
    case 'accountMissing':
      return [{ ...state, popup: { kind: 'failed' } }, { do: 'endSession' }];
    case 'refusedInBrowser':
      return event.isCancelled ? [state, { do: 'endTry' }] : [state, { do: 'endTry' }, { do: 'tellOfBrowserFailure' }];
    case 'refused':
      return event.isLocked
        ? [
            { ...state, popup: { kind: 'locked' } },
            { do: 'report', about: 'login', text: responseStatus.OKTA_CUSTOMER_LOCKED },
            { do: 'forgetCredentials' },
          ]
        : [state, { do: 'lookUpUser', name: event.name }];
    case 'storesKnown': {
      const { next } = event;
      const arrived = { ...state, loginRedirectPending: false };
      return next.kind === 'unverified'
        ? [{ ...arrived, popup: next }, { do: 'signOut' }]
        : [arrived, { do: 'open', next }];
    }

    case 'userLookedUp':
      return reactToUser(state, event);
    case 'numberChecked': {
      const { success, errorCode } = event.result;
      const isCodeLocked = errorCode === responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110;
      const checked: LoginState = { ...state, isCodeLocked, codeSentTo: success ? 'phone' : undefined };
      return success || isCodeLocked ? [checked] : failed(checked);
    }
    case 'migrationChecked':
      return reactToMigration(state, event);

    case 'phoneCodeLost':
      return [{ ...state, isPhoneCodeLost: true }];
    case 'phoneCodeAccepted': {
      const isMoving = state.userMigrationStatus === migrationStatus.Ready;
      const asksForTerms = rules.hasTermsStep && !(isMoving && rules.migratesWithoutTerms);
      const loginStep = asksForTerms ? LoginSteps.TermsConditionsVerificationStep : LoginSteps.CreatePasswordStep;
      return [{ ...state, loginStep, isEmailVerification: false }];
    }
    case 'mailPreferred':
      return [{ ...state, loginStep: LoginSteps.EmailVerificationStep, isEmailVerification: true }];
    case 'mailEntered': {
      const { email } = event;
      return [
        { ...state, userEmail: email },
        { do: 'sendMailCode', phone: state.phoneNumber, email },
      ];
    }
    case 'mailCodeSent': {
      const { result } = event;
      if (result === true) return [{ ...state, codeSentTo: 'mail', isCodeLocked: false }];
      return result === responseStatus.LOCKED_OTP_VERIFICATION
        ? [{ ...state, isCodeLocked: true }]
        : [{ ...state, isCodeLocked: false, popup: { kind: 'failed' } }];
    }
    case 'mailCodeAccepted':
    case 'termsAccepted':
      return [{ ...state, loginStep: LoginSteps.CreatePasswordStep }];
    case 'codeDialogClosed':
      return [{ ...state, codeSentTo: undefined, isPhoneCodeLost: undefined }];
    case 'codeLockOver':
      return [{ ...state, codeSentTo: undefined, isCodeLocked: false }];
    case 'termsTicked':
      return [{ ...state, termsConditions: event.isTicked }];
    case 'stepOpened':
      return [{ ...state, loginStep: event.step }];
    case 'passwordSaved': {
      const credentials = { mobile: state.phoneNumber, password: event.password };
      const isMoved = state.userMigrationStatus === migrationStatus.Ready;
      const saved: LoginState = {
        ...state,
        // When this sign-in fails, the user types the new password there: it can't be saved a second time.
        loginStep: LoginSteps.LoginVerificationStep,
        userMigrationStatus: isMoved ? migrationStatus.Completed : state.userMigrationStatus,
      };
      return [saved, { do: 'signIn', credentials, remember: false }];
    }

    case 'wentBack':
      return state.loginStep === LoginSteps.LoginVerificationStep
        ? [state, { do: 'leave' }]
        : [{ ...state, loginStep: stepBefore(state) }];
    case 'fieldsMarked':
      return [{ ...state, loginFailed: state.loginFailed + 1 }];
    case 'fieldsTouched':
      return [{ ...state, loginFailed: 0 }];
    case 'popupClosed':
      return [{ ...state, popup: undefined }];
  }
}

/** What the back end knows of someone whom the identity provider refused. */
function reactToUser(state: LoginState, { name, user }: Extract<LoginEvent, { type: 'userLookedUp' }>): Reaction {
  const isInactive = user.status === responseStatus.USER_INACTIVE;
  if (isInactive && !user.numberUpdateInProgress) {
    return failed(state, { do: 'report', about: 'login', text: responseStatus.USER_INACTIVE });
  }
  if (user.errorCode === responseStatus.CUSTOMER_NOT_EXIST_113) {
    return [
      { ...state, popup: { kind: 'unknownUser' } },
      { do: 'report', about: 'login', text: responseStatus.CUSTOMER_NOT_EXIST_113 },
    ];
  }
  const isChangingNumber = isInactive && user.oktaStatus === responseStatus.OKTA_DEPROVISIONED_STATUS;
  // Who typed a mail address has given no number that could be proved.
  if (!isChangingNumber || name.mobile === undefined) return failed(state);
  return [
    { ...state, phoneNumber: name.mobile },
    { do: 'checkNumber', phone: name.mobile },
  ];
}

function reactToMigration(
  state: LoginState,
  { phone, answer }: Extract<LoginEvent, { type: 'migrationChecked' }>,
): Reaction {
  switch (answer.migrationStatus) {
    case migrationStatus.Ready:
      return [
        { ...state, userMigrationStatus: migrationStatus.Ready, phoneNumber: phone, codeSentTo: 'phone' },
        { do: 'sendPhoneCode', phone },
        { do: 'report', about: 'migration', text: migrationStatus.Ready },
      ];
    case migrationStatus.Completed:
      return [
        { ...state, userMigrationStatus: migrationStatus.Completed },
        { do: 'report', about: 'migration', text: migrationStatus.Completed },
      ];
  }
  const unmoved: LoginState = { ...state, userMigrationStatus: undefined };
  return answer.errorCode === responseStatus.ERROR_WITH_MIGRATION_STATUS_125
    ? [unmoved, { do: 'lookUpUser', name: { mobile: phone } }]
    : failed(unmoved, { do: 'report', about: 'migration', text: 'No Migration Required' });
}

function stepBefore({ loginStep, isEmailVerification, termsConditions }: LoginState): LoginStep {
  if (loginStep !== LoginSteps.CreatePasswordStep) return LoginSteps.LoginVerificationStep;
  if (isEmailVerification) return LoginSteps.EmailVerificationStep;
  return termsConditions ? LoginSteps.TermsConditionsVerificationStep : LoginSteps.LoginVerificationStep;
}
