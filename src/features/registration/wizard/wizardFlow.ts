/*
 * Decides what a registration does next: react takes the state and one event and returns the next
 * state, with a task added when something has to happen outside. It performs nothing itself; where
 * a task has an outcome, that comes back as another event. The three sign-in options share the
 * steps but prove different things: by phone one code at the customer-id step, by mail one there
 * and another at the details, by Google one after the details. registrationData gathers the
 * answers on the way, and applicantWith turns them into the applicant for the sign-up.
 */
import { MexicoRegistrationStep, SignInOption } from '@/config/codes/loginVocabulary';
import { needsPopup } from '@/features/registration/account/signUp';
import type { Reaction } from '@/features/registration/reaction';
import type { Applicant, SignUpOption } from '@/features/registration/types';
import type { CodedResult } from '@/features/session/signIn/authAnswer';
import type { Store } from '@/features/session/types';
import type { DateRange } from '@/filters/dateRange';
import type { ValueOf } from '@/utils/values';

/** The customer-id step asks for the phone or the mail address, or with Google for neither. */
export interface CustomerValues {
  /**
   * Doubles as the store's id: the store is looked up by it, and the workForStore task carries it.
   */
  customerId: string;
  phone?: string;
  email?: string;
}

/** The details step asks for the one of phone and mail address that is not known yet. */
export interface UserInfoValues {
  firstName: string;
  /**
   * Holds the family name, also when Google gives it, and goes out as the applicant's lastName.
   */
  secondName: string;
  secondLastName: string;
  birthDate?: DateRange;
  gender?: { label: string; value: string };
  email?: string;
  phone?: string;
  isTermsConditionsChecked: boolean;
  isPrivacyPolicyChecked: boolean;
  isEmailNotificationsChecked: boolean;
  isNewsletterChecked: boolean;
}

/**
 * Optional throughout, because it fills step by step. Going back does not empty it, so earlier
 * answers are still there.
 */
export interface RegistrationData extends Partial<CustomerValues & UserInfoValues> {
  signInOption?: SignUpOption;
  store?: Store;
}

/** What lies over the screen. */
type Popup =
  /** With the store check's code, where it gave one. */
  | { kind: 'notRecognized'; code?: number }
  | { kind: 'storeAddress' }
  | { kind: 'genericFailure' }
  | { kind: 'failure'; code: string };

export interface WizardState {
  currentStep: ValueOf<typeof MexicoRegistrationStep>;
  registrationData: RegistrationData;
  popup?: Popup;
  /**
   * Raised by storeConfirmed, by codeSent and by the details of a mail sign-up. Accepting a code
   * leaves it raised; codeDialogClosed lowers it.
   */
  showOtpCheckModal: boolean;
  /** The store check and the Google window run without the loader. */
  isAskingGoogle: boolean;
  /** In memory only, until there is an account for it. */
  googleToken?: string;
  /** Of who signs up by mail: the number whose code was accepted. */
  provenPhone?: string;
}

export const wizardStart: WizardState = {
  currentStep: MexicoRegistrationStep.WELCOME,
  registrationData: {},
  showOtpCheckModal: false,
  isAskingGoogle: false,
};

interface GoogleAccount {
  /**
   * Split off from the rest of the account in react: it goes to googleToken and not into
   * registrationData.
   */
  token: string;
  email: string;
  firstName?: string;
  secondName?: string;
}

export type WizardEvent =
  | { type: 'optionChosen'; signInOption: SignUpOption }
  | { type: 'customerEntered'; values: CustomerValues }
  | { type: 'customerUnknown'; code?: number }
  | { type: 'storeFound'; store: Store }
  | { type: 'googleAnswered'; customerId: string; store: Store; account: GoogleAccount }
  | { type: 'googleFailed'; isCancelled: boolean }
  | { type: 'storeConfirmed'; values: CustomerValues }
  | { type: 'userInfoEntered'; values: UserInfoValues }
  | { type: 'phoneRefused' }
  | { type: 'codeSent' }
  | { type: 'codeAccepted' }
  | { type: 'codeDialogClosed' }
  | { type: 'accountAnswered'; result: CodedResult }
  | { type: 'wentBack' }
  | { type: 'popupClosed' };

/** What is done outside of the flow. Where it has an outcome, an event tells of it. */
export type WizardTask =
  | { do: 'noteOption'; signInOption: SignUpOption }
  | { do: 'checkCustomer'; data: RegistrationData }
  | { do: 'askGoogle'; customerId: string }
  | { do: 'tellOfGoogleFailure' }
  | { do: 'workForStore'; storeId: string }
  | { do: 'checkPhone'; data: RegistrationData }
  | { do: 'signUp'; applicant: Applicant }
  | { do: 'leave' };

type Answer = Reaction<WizardState, WizardTask>;

const { WELCOME, CUSTOMER_ID, USER_INFO, CHOOSE_PASSWORD } = MexicoRegistrationStep;

/**
 * Merges answers into a copy of the state. The later value wins, even an undefined one, so a key
 * that is present without a value erases what was known.
 */
const knowing = (state: WizardState, data: RegistrationData): WizardState => ({
  ...state,
  registrationData: { ...state.registrationData, ...data },
});

/** Mexico's registration: what follows from an event, and in which order. */
export function react(state: WizardState, event: WizardEvent): Answer {
  const { registrationData: data, currentStep } = state;
  const isByGoogle = data.signInOption === SignInOption.GOOGLE;

  switch (event.type) {
    case 'optionChosen': {
      const { signInOption } = event;
      return [
        { ...knowing(state, { signInOption }), currentStep: CUSTOMER_ID },
        { do: 'noteOption', signInOption },
      ];
    }

    case 'customerEntered':
      // The values travel in the task and are not stored yet. They reach the state when the store
      // is confirmed, so a refused customer id leaves registrationData as it was.
      if (!isByGoogle) return [state, { do: 'checkCustomer', data: { ...data, ...event.values } }];
      // A second submit while Google is being asked starts no second sign-in.
      if (state.isAskingGoogle) return [state];
      return [
        { ...state, isAskingGoogle: true },
        { do: 'askGoogle', customerId: event.values.customerId },
      ];
    case 'customerUnknown':
      // Both routes end here, so the flag is lowered even where it was never raised. The code
      // comes from the store check of the Google route.
      return [{ ...state, isAskingGoogle: false, popup: { kind: 'notRecognized', code: event.code } }];
    case 'storeFound':
      return [{ ...knowing(state, { store: event.store }), popup: { kind: 'storeAddress' } }];
    case 'googleAnswered': {
      const { token, ...person } = event.account;
      const known = knowing(state, { ...person, store: event.store, customerId: event.customerId });
      return [{ ...known, isAskingGoogle: false, googleToken: token, popup: { kind: 'storeAddress' } }];
    }
    case 'googleFailed':
      // Giving up leaves the person at the same step to try again; another failure leads back to
      // the welcome step and is told.
      return event.isCancelled
        ? [{ ...state, isAskingGoogle: false }]
        : [{ ...state, isAskingGoogle: false, currentStep: WELCOME }, { do: 'tellOfGoogleFailure' }];
    case 'storeConfirmed':
      // googleAnswered has stored the customer id and the mail address already, so the entered
      // values are not merged, and the details follow without a code.
      if (isByGoogle) return [{ ...state, popup: undefined, currentStep: USER_INFO }];
      return [
        { ...knowing(state, event.values), popup: undefined, showOtpCheckModal: true },
        { do: 'workForStore', storeId: event.values.customerId },
      ];

    case 'userInfoEntered': {
      const known = knowing(state, event.values);
      // The task gets the merged data: the destructured data was read before the merge and lacks
      // the phone number just typed.
      if (isByGoogle) return [known, { do: 'checkPhone', data: known.registrationData }];
      // The dialog has this code sent by itself.
      if (data.signInOption === SignInOption.EMAIL) return [{ ...known, showOtpCheckModal: true }];
      // By phone the number was proven at the customer-id step, so no second code is needed.
      return [{ ...known, currentStep: CHOOSE_PASSWORD }];
    }
    case 'phoneRefused':
      return [{ ...state, popup: { kind: 'genericFailure' } }];

    case 'codeSent':
      return [{ ...state, showOtpCheckModal: true }];
    case 'codeAccepted':
      return reactToCode(state);
    case 'codeDialogClosed':
      return [{ ...state, showOtpCheckModal: false }];

    case 'accountAnswered': {
      const { result } = event;
      // With Google each failure shows the same popup; otherwise needsPopup decides, and the popup
      // carries the error code.
      if (isByGoogle) return [result.success ? state : { ...state, popup: { kind: 'genericFailure' } }];
      return [needsPopup(result) ? { ...state, popup: { kind: 'failure', code: result.errorCode } } : state];
    }

    case 'wentBack':
      // Goes back one step at a time, from password to details to customer id. From there, or from
      // the welcome step, the wizard is left.
      if (currentStep === CHOOSE_PASSWORD) return [{ ...state, currentStep: USER_INFO }];
      return currentStep === USER_INFO ? [{ ...state, currentStep: CUSTOMER_ID }] : [state, { do: 'leave' }];
    case 'popupClosed':
      return [{ ...state, popup: undefined }];
  }
}

function reactToCode(state: WizardState): Answer {
  const { registrationData: data, googleToken: token = '' } = state;
  switch (data.signInOption) {
    case SignInOption.GOOGLE:
      return [state, { do: 'signUp', applicant: applicantWith(data, { by: SignInOption.GOOGLE, token }) }];
    case SignInOption.EMAIL: {
      // At the details the code proves the phone number. At the customer-id step it proves the
      // mail address, so a number proven earlier is kept. Example: 555 is proven, the person goes
      // back twice and proves the mail address again; while data.phone is still 555, the password
      // step follows directly. With no number proven, isComplete is false and the details come
      // next.
      const provenPhone = state.currentStep === USER_INFO ? data.phone : state.provenPhone;
      const isComplete = provenPhone !== undefined && provenPhone === data.phone;
      return [{ ...state, provenPhone, currentStep: isComplete ? CHOOSE_PASSWORD : USER_INFO }];
    }
    default:
      return [{ ...state, currentStep: USER_INFO }];
  }
}

/**
 * Without a store the list is empty, and a missing phone becomes an empty text.
 */
const applicantWith = (data: RegistrationData, access: Applicant['access']): Applicant => ({
  firstName: data.firstName,
  lastName: data.secondName,
  secondLastName: data.secondLastName,
  email: data.email,
  phone: data.phone ?? '',
  stores: data.store ? [data.store] : [],
  access,
});

/**
 * For the options with a password, which comes in as an argument and is not kept in the state.
 * Whatever is not mail counts as phone; a Google applicant is made in reactToCode with its token
 * instead.
 */
export function applicantOf({ registrationData: data }: WizardState, password: string): Applicant {
  const by = data.signInOption === SignInOption.EMAIL ? SignInOption.EMAIL : SignInOption.PHONE;
  return applicantWith(data, { by, password });
}
