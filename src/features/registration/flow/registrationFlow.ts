/*
 * Drives a multi-step registration as a pure state machine: `react` takes the state, one event and
 * the market's rules, and answers with the next state followed by tasks to carry out elsewhere.
 * The outcome of such a task comes back as another event, so what was typed, its check and the
 * check's answer are separate turns. Earlier turns leave behind what later ones need: the tax id
 * and the phone number must be in the state before stores are looked up or a code is sent by mail.
 * At the end `applicantOf` turns the collected state and a password into the data of the new
 * account.
 */
import { InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { RegistrationSteps, SignInOption } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { ConsentType } from '@/config/constants/account';
import { needsPopup } from '@/features/registration/account/signUp';
import type { Reaction } from '@/features/registration/reaction';
import type { Subject } from '@/features/registration/reports';
import type {
  Applicant,
  IdentityValues,
  MarketingConsent,
  PhoneFirstValues,
  UserDetails,
} from '@/features/registration/types';
import type { CodedResult } from '@/features/session/signIn/authAnswer';
import type { Store } from '@/features/session/types';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';
import type { WordedResult } from '@/features/session/verification/registration';
import type { ValueOf } from '@/utils/values';

type Step = ValueOf<typeof RegistrationSteps>;

/** What lies over the screen. */
type Popup = { kind: 'failure'; code: string } | { kind: 'callCenterAsked' } | { kind: 'enrolment' };

interface RegistrationState {
  registrationStep: Step;
  popup?: Popup;
  /** What the shop was found by: its tax id, or its customer id where the market knows shops by that. */
  taxId: string;
  /** The one that a code was sent to, or for which codes are locked. */
  phoneNumber: string;
  /**
   * The address that a mail code was last asked for. The new account takes its address from
   * `details.email`, not from here.
   */
  userEmail: string;
  /** Where a code went that is waited for. */
  codeSentTo?: 'phone' | 'mail';
  /**
   * Set when a phone, pair or mail check answers that codes are locked. It is cleared by
   * `codeLockOver` and whenever a code does get sent.
   */
  isCodeLocked: boolean;
  /** The last check said that the shop has its user. */
  isUserAlreadyRegistered: boolean;
  /** What is offered to someone whose shop and phone don't belong together. */
  wayOut?: 'help' | 'callCenter';
  /**
   * Emptied when a code is accepted and filled by `storesFound`. It stays empty if the lookup
   * brings no answer, and `applicantOf` then passes on an empty list.
   */
  storeList: readonly Store[];
  details: UserDetails;
  consent: MarketingConsent;
}

/** In what the markets differ. */
export interface RegistrationRules {
  /** Shop and phone are asked for in one step. */
  isPhoneFirst: boolean;
  /**
   * Decides which way out is offered when shop and phone don't match: the call centre, or help.
   */
  hasCallCenter: boolean;
  /** A shop's papers are checked before its user gets in. */
  checksEnrolment: boolean;
}

/**
 * Markets that ask for the phone first never see the welcome step. `stepBefore` relies on the same
 * rule, so going back from their first step leaves the registration.
 */
export const registrationStart = ({ isPhoneFirst }: RegistrationRules): RegistrationState => ({
  registrationStep: isPhoneFirst ? RegistrationSteps.MobileVerifyStep : RegistrationSteps.WelcomeStep,
  taxId: '',
  phoneNumber: '',
  userEmail: '',
  isCodeLocked: false,
  isUserAlreadyRegistered: false,
  storeList: [],
  details: {},
  consent: { selectAll: false, pushNotification: false, smsNotification: false },
});

/**
 * The `...Entered` events carry what was typed, and the `...Checked` events carry the answer to
 * it. A checked phone travels with its answer because the state takes a number up only once a code
 * went to it or codes are locked for it.
 */
export type RegistrationEvent =
  | { type: 'identityEntered'; values: IdentityValues }
  | { type: 'identityChecked'; taxId: string; result: CodedResult }
  | { type: 'phoneEntered'; phone: string }
  | { type: 'phoneChecked'; phone: string; result: WordedResult }

  // Both in one step
  | { type: 'pairEntered'; values: PhoneFirstValues }
  | { type: 'pairChecked'; phone: string; result: WordedResult }
  | { type: 'pairCleared' }
  | { type: 'callCenterWanted'; values: PhoneFirstValues }
  | { type: 'callCenterAnswered'; result: CodedResult }

  // Codes
  | { type: 'mailPreferred' }
  | { type: 'mailEntered'; email: string }
  | { type: 'mailCodeSent'; result: CodeCheckResult }
  | { type: 'codeAccepted' }
  | { type: 'codeDialogClosed' }
  | { type: 'codeLockOver' }

  // The account
  | { type: 'storesFound'; stores: readonly Store[] }
  | { type: 'consentChanged'; pressed: ValueOf<typeof ConsentType> }
  | { type: 'detailsEntered'; details: UserDetails }
  | { type: 'accountAnswered'; result: CodedResult }
  | { type: 'wentBack' }
  | { type: 'popupClosed' };

/** What is done outside of the flow. Where it has an outcome, an event tells of it. */
export type RegistrationTask =
  | { do: 'checkIdentity'; values: IdentityValues }
  | { do: 'checkPhone'; phone: string }
  | { do: 'checkPair'; values: PhoneFirstValues }
  | { do: 'askCallCenter'; values: PhoneFirstValues }
  | { do: 'sendMailCode'; phone: string; email: string }
  | { do: 'findStores'; taxId: string; phone: string }
  | { do: 'leave' }
  | { do: 'openLandingPage' }
  | { do: 'report'; about: Subject; text: string | undefined };

/**
 * The next state comes first, then any number of tasks.
 */
type Answer = Reaction<RegistrationState, RegistrationTask>;

const { Success, Registered, ProfileNotExists, UnableToSendCodeOnEmail } = InstrumentationValues;
const codesLocked = responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110;

const report = (about: Subject, text: string | undefined): RegistrationTask => ({ do: 'report', about, text });
/**
 * Keeps the step and all collected data, so closing the popup puts the user back where the failure
 * happened. The code may be empty, as it is when a mail code could not be sent.
 */
const failed = (state: RegistrationState, code: string): RegistrationState => ({
  ...state,
  popup: { kind: 'failure', code },
});

/** The registration of all markets but Mexico: what follows from an event, and in which order. */
export function react(state: RegistrationState, event: RegistrationEvent, rules: RegistrationRules): Answer {
  // There is no default case: with strict null checks the compiler then complains about an event
  // type that nobody handles, because the function would end without an answer.
  switch (event.type) {
    case 'identityEntered': {
      const { values } = event;
      // The flag is reset before the check runs, so that the verdict on a previous shop isn't
      // shown for the one just entered.
      return [
        { ...state, isUserAlreadyRegistered: false },
        report('SapId', values.sapNumber),
        { do: 'checkIdentity', values },
      ];
    }
    case 'identityChecked': {
      const { success, errorCode } = event.result;
      // The tax id is stored on success alone. A failed check leaves the state's tax id and step
      // as they were.
      if (success) {
        const registrationStep = RegistrationSteps.MobileVerifyStep;
        return [{ ...state, taxId: event.taxId, registrationStep }, report('ValidateTaxID', Success)];
      }
      // Code 103 sets the flag and reports `Registered` plus the code; any other code clears the
      // flag and reports `ProfileNotExists` plus the code. The pair check has a code of its own
      // for the same finding, 124.
      const isUserAlreadyRegistered = errorCode === responseStatus.USER_ALREADY_REGISTERED_103;
      const reason = isUserAlreadyRegistered ? Registered : ProfileNotExists;
      return [{ ...failed(state, errorCode), isUserAlreadyRegistered }, report('ValidateTaxID', reason + errorCode)];
    }
    case 'phoneEntered':
      return [state, report('RegisteredMobileNumber', event.phone), { do: 'checkPhone', phone: event.phone }];
    case 'phoneChecked': {
      // `msg` may be absent. Without the default the reported text would begin with "undefined".
      const { success, errorCode, msg = '' } = event.result;
      // The step doesn't change yet. `codeSentTo` says that a code is waited for, and
      // `codeAccepted` moves on.
      if (success) return codeSent(state, event.phone);
      // A lock opens no popup, but the number is stored all the same, so that someone who then
      // prefers mail has one to send along. Other failures open the popup and lift the lock.
      return errorCode === codesLocked
        ? [locked(state, event.phone), report('ValidateTaxID', Registered + errorCode)]
        : [{ ...failed(state, errorCode), isCodeLocked: false }, report('ValidateMobileNumber', msg + errorCode)];
    }

    case 'pairEntered': {
      const { values } = event;
      // Here the tax id is stored before the answer is known, since `pairChecked` brings back just
      // the phone. `codeAccepted` later looks up the stores by it.
      return [
        { ...withoutHelp(state), taxId: values.id, isUserAlreadyRegistered: false },
        report('RegisteredMobileNumber', values.phoneNumber),
        { do: 'checkPair', values },
      ];
    }
    case 'pairChecked':
      return reactToPair(state, event, rules);
    case 'pairCleared':
      return [withoutHelp(state)];
    case 'callCenterWanted':
      return [state, { do: 'askCallCenter', values: event.values }];
    case 'callCenterAnswered':
      return event.result.success
        ? [{ ...state, popup: { kind: 'callCenterAsked' } }]
        : [failed(state, event.result.errorCode)];

    case 'mailPreferred':
      // The code that went to the phone is no longer waited for. A lock, if there is one, stays in
      // force.
      return [{ ...state, codeSentTo: undefined, registrationStep: RegistrationSteps.EmailVerificationStep }];
    case 'mailEntered': {
      const { email } = event;
      // The phone number goes along with the address. It is in the state only after a phone or
      // pair check has sent a code or reported a lock, so the mail step has to follow one of
      // those.
      return [
        { ...state, userEmail: email },
        report('RegisteredEmail', email),
        { do: 'sendMailCode', phone: state.phoneNumber, email },
      ];
    }
    case 'mailCodeSent':
      // This test comes first because the lock would otherwise count as an ordinary failure below,
      // which opens a popup and clears the lock.
      if (event.result === responseStatus.LOCKED_OTP_VERIFICATION) return [{ ...state, isCodeLocked: true }];
      // The result is not a plain boolean: a status can stand in its place. Hence the comparison
      // with `true`, as a mere truth test would take such a status for success.
      return event.result === true
        ? [{ ...state, codeSentTo: 'mail', isCodeLocked: false }, report('ValidateEmail', Success)]
        : [{ ...failed(state, ''), isCodeLocked: false }, report('ValidateEmail', UnableToSendCodeOnEmail)];
    case 'codeAccepted':
      // The step changes at once, without waiting for the stores. They arrive later through
      // `storesFound`, possibly while the user is already filling in the details.
      return [
        // Whoever went back registers another shop now.
        { ...state, storeList: [], registrationStep: RegistrationSteps.UserDetailsStep },
        { do: 'findStores', taxId: state.taxId, phone: state.phoneNumber },
      ];
    case 'codeDialogClosed':
      // Closing the dialog does not end a lock; that takes `codeLockOver`.
      return [{ ...state, codeSentTo: undefined }];
    case 'codeLockOver':
      return [{ ...state, codeSentTo: undefined, isCodeLocked: false }];

    case 'storesFound':
      return [{ ...state, storeList: event.stores }];
    case 'consentChanged':
      return [{ ...state, consent: changeConsent(state.consent, event.pressed) }];
    case 'detailsEntered':
      return [{ ...state, details: event.details, registrationStep: RegistrationSteps.CreatePasswordStep }];
    case 'accountAnswered': {
      const { result } = event;
      // Where papers are checked, success ends in a popup instead of silence, and closing that
      // popup opens the landing page.
      if (result.success && rules.checksEnrolment) return [{ ...state, popup: { kind: 'enrolment' } }];
      // Whatever `needsPopup` turns down leaves the state untouched, so the flow itself shows
      // nothing for it.
      return [needsPopup(result) ? failed(state, result.errorCode) : state];
    }

    case 'wentBack': {
      // No earlier step means that the registration is left. Otherwise only the step changes and
      // everything entered so far is kept.
      const registrationStep = stepBefore(state.registrationStep, rules);
      return registrationStep ? [{ ...state, registrationStep }] : [state, { do: 'leave' }];
    }
    case 'popupClosed': {
      const closed = { ...state, popup: undefined };
      // The kind is read from the old state, because `closed` has already lost its popup.
      return state.popup?.kind === 'enrolment' ? [closed, { do: 'openLandingPage' }] : [closed];
    }
  }
}

/**
 * The shared ending of a successful phone check and a successful pair check. The number is stored
 * here, which makes it the one used for the mail code, the store lookup and the account.
 */
const codeSent = (state: RegistrationState, phoneNumber: string): Answer => [
  { ...state, phoneNumber, codeSentTo: 'phone', isCodeLocked: false },
  report('ValidateMobileNumber', Success),
];

const locked = (state: RegistrationState, phoneNumber: string) => ({ ...state, phoneNumber, isCodeLocked: true });

/** The call centre stays on offer. */
const withoutHelp = (state: RegistrationState) => (state.wayOut === 'help' ? { ...state, wayOut: undefined } : state);

/**
 * Sorts the answer to a pair check. Success and a lock are treated as for a phone alone; a
 * mismatch of shop and phone also offers a way out. With code 121, for example, a market with a
 * call centre gets the failure popup and `wayOut: 'callCenter'`, and one without gets the popup
 * and `'help'`.
 */
function reactToPair(
  state: RegistrationState,
  { phone, result: { success, errorCode, msg = '' } }: Extract<RegistrationEvent, { type: 'pairChecked' }>,
  rules: RegistrationRules,
): Answer {
  if (success) return codeSent(state, phone);
  const reported = report('ValidateTaxID', msg + errorCode);
  switch (errorCode) {
    case codesLocked:
      return [locked(state, phone), reported];
    case responseStatus.VAT_PHONE_COMBINATION_NOT_MATCHING_121:
    case responseStatus.CUST_INVOICE_COMBINATION_NOT_MATCHING_134:
      return [{ ...failed(state, errorCode), wayOut: rules.hasCallCenter ? 'callCenter' : 'help' }, reported];
    // `wayOut` is left alone here: `pairEntered` has already dropped an offer of help, while an
    // offer of the call centre is meant to last.
    default: {
      const isUserAlreadyRegistered = errorCode === responseStatus.USER_ALREADY_REGISTERED_124;
      return [{ ...failed(state, errorCode), isUserAlreadyRegistered }, reported];
    }
  }
}

/**
 * Keeps `selectAll` in step with the two single consents. With text messages on and push off,
 * pressing push makes both true and so `selectAll` too; pressing push again turns push and
 * `selectAll` off and leaves text messages on.
 */
function changeConsent(consent: MarketingConsent, pressed: ValueOf<typeof ConsentType>): MarketingConsent {
  const value = !consent[pressed];
  // The main box overrides both others with its own new value, whatever they were.
  if (pressed === ConsentType.selectAll) return { selectAll: value, pushNotification: value, smsNotification: value };
  const changed = { ...consent, [pressed]: value };
  return { ...changed, selectAll: changed.pushNotification && changed.smsNotification };
}

/** Nothing before the first one. The step of the mail address is never returned to. */
function stepBefore(step: Step, { isPhoneFirst }: RegistrationRules): Step | undefined {
  switch (step) {
    case RegistrationSteps.WelcomeStep:
      return undefined;
    case RegistrationSteps.MobileVerifyStep:
      return isPhoneFirst ? undefined : RegistrationSteps.WelcomeStep;
    case RegistrationSteps.CreatePasswordStep:
      return RegistrationSteps.UserDetailsStep;
    // The details step and the mail step both lead here. Someone who got in with a mailed code
    // therefore goes back from the details to the phone.
    default:
      return RegistrationSteps.MobileVerifyStep;
  }
}

/** The phone number is the user id, also when the code came by mail. */
export const applicantOf = (
  { details, phoneNumber, storeList, consent }: RegistrationState,
  password: string,
): Applicant => ({
  firstName: details.name,
  lastName: details.surname,
  email: details.email,
  phone: phoneNumber,
  stores: storeList,
  access: { by: SignInOption.PHONE, password, consent },
});
