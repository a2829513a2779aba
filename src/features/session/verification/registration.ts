/*
 * Runs the server calls of sign-up: checking the customer, the phone or mail address and the
 * one-time code, then creating the user, and on the side finding stores and writing to the call
 * center. The thunks send a request through `AuthAPI`, have the answer read by `authAnswer`
 * (`outcome` for the store search), and resolve a small result that the caller branches on. What
 * the rest of the app must know goes to the store through the plain action creators at the top.
 * The two store lookups run without the loader; the other thunks are wrapped in `whileLoading`.
 */
import { outcome } from '@/api/outcome';
import { AuthAPI } from '@/api/services/AuthAPI';
import { listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { baseMessages } from '@/config/codes/errorMessages';
import { responseStatus } from '@/config/codes/responseStatus';
import {
  EMAIL_TO_CALL_CENTER_ERROR,
  EMAIL_TO_CALL_CENTER_SUCCESS,
  GET_STORE_DATA_ERROR,
  GET_STORE_DATA_SUCCESS,
  RESEND_OTP_ERROR,
  VALIDATE_MOBILE_SUCCESS,
  VALIDATE_USER_PROFILE_ERROR,
  VALIDATE_USER_PROFILE_SUCCESS,
  VERIFY_CODE_SUCCESS,
} from '@/features/session/actionTypes';
import { authAnswer, type CodedResult, codedResult } from '@/features/session/signIn/authAnswer';
import { isPasswordSet } from '@/features/session/signIn/newPassword';
import type {
  CallCenterRequest,
  NotificationConsent,
  Store,
  TermsAcceptedEntry,
  ValidateUserProfileRequest,
} from '@/features/session/types';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

import { type CodeCheckResult, checkRefusals, codeRequestRefusals } from './codeCheckResult';

const identityAccepted = (request: ValidateUserProfileRequest) => ({
  type: VALIDATE_USER_PROFILE_SUCCESS,
  payload: request,
});
export const identityRefused = () => ({ type: VALIDATE_USER_PROFILE_ERROR });
const profileAccepted = (request: ValidateUserProfileRequest) => ({ type: VALIDATE_MOBILE_SUCCESS, payload: request });
const codeAccepted = (userId: string) => ({ type: VERIFY_CODE_SUCCESS, payload: { userId } });
const codeNotSent = (message: string) => ({ type: RESEND_OTP_ERROR, payload: message });
const storesFound = (stores: Store[]) => ({ type: GET_STORE_DATA_SUCCESS, payload: stores });
export const noStoresFound = () => ({ type: GET_STORE_DATA_ERROR });
const callCenterAsked = (request: CallCenterRequest) => ({ type: EMAIL_TO_CALL_CENTER_SUCCESS, payload: request });
const callCenterNotAsked = (message: string) => ({ type: EMAIL_TO_CALL_CENTER_ERROR, payload: message });

/**
 * The payload types follow the creators by themselves, but a new creator has to be added to this
 * list by hand.
 */
export type RegistrationAction = ReturnType<
  | typeof identityAccepted
  | typeof identityRefused
  | typeof profileAccepted
  | typeof codeAccepted
  | typeof codeNotSent
  | typeof storesFound
  | typeof noStoresFound
  | typeof callCenterAsked
  | typeof callCenterNotAsked
>;

/** Checks that a customer exists and has no user yet. One who is registered already is refused without a code. */
export const verifyUserProfileAction = whileLoading(
  (request: ValidateUserProfileRequest, config) =>
    async (dispatch): Promise<CodedResult> => {
      // Three endings are kept apart: a call that failed, a refusal, and an accepted answer whose
      // body still has to be looked at.
      const { isOk, hasFailed, isAccepted, body, code } = await authAnswer(AuthAPI.validateProfile(request, config));
      if (!isOk || !isAccepted) {
        // Only a refusal is written to the store. When the call itself failed, nothing is known
        // about the customer, so the caller learns of it from the result alone.
        if (!hasFailed) dispatch(identityRefused());
        return codedResult(false, code);
      }
      // The call was accepted here, yet the result is false. Neither `identityAccepted` nor
      // `identityRefused` is dispatched, so the store keeps what it had. This has to come before
      // the dispatch below, or a registered customer would count as accepted.
      if (body.status === responseStatus.USER_ALREADY_EXISTS) return codedResult(false, '');
      dispatch(identityAccepted(request));
      return codedResult(true, '');
    },
);

/** With the back end's words on a refusal, for the reports. */
export interface WordedResult extends CodedResult {
  msg?: string;
}

/** Checks a phone number or mail address; when it may be used, a one-time code is on its way to it. */
export const verifyMobileProfileAction = whileLoading(
  (request: ValidateUserProfileRequest, config) =>
    async (dispatch, getState): Promise<WordedResult> => {
      const { isAccepted, code, body } = await authAnswer(AuthAPI.validateUserProfile(request, config));
      // The state is read after the wait, because it can change while the call runs. The check has
      // to stay ahead of the dispatch: an answer that is no longer wanted must not mark the
      // profile as accepted.
      if (!isStillWanted(config, getState(), 'signIn')) return codedResult(false, '');
      if (isAccepted) dispatch(profileAccepted(request));
      // `msg` is copied whatever the outcome and may be undefined.
      return { ...codedResult(isAccepted, code), msg: body.msg };
    },
);

interface CodeCheck {
  userId: string;
  code: string;
  /** One of `OTPFlowType`. */
  otpFlowType?: string;
  registrationType?: string;
}

/** Resolves nothing when no one judged the code. */
export const verifyRegisterCodeAction = whileLoading(
  (request: CodeCheck, config) =>
    async (dispatch, getState): Promise<CodeCheckResult | undefined> => {
      // The result has four forms: true for an accepted code, false for a plain refusal, a code
      // that names the kind of refusal, and undefined when there was no verdict. The order of the
      // checks below decides between them.
      const { isOk, hasFailed, isAccepted, body, code } = await authAnswer<{ locked: boolean }>(
        AuthAPI.verifyRegisterCode(request, config),
      );
      // An answer that is no longer wanted gives false even when the code was right, and
      // `codeAccepted` is not dispatched.
      if (!isStillWanted(config, getState(), 'signIn')) return false;
      if (isOk && isAccepted) {
        dispatch(codeAccepted(request.userId));
        return true;
      }
      // The lock is looked at before the code. A failure with `locked` set and no code would
      // otherwise end in the next line as undefined, and the caller would not learn of the lock.
      if (hasFailed && body.locked) return responseStatus.LOCKED_OTP_VERIFICATION;
      // A failure without a code, or with the one for an expired access token, says nothing about
      // what the user typed. Failures with another code go on to the table.
      if (hasFailed && (!code || code === responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118)) return undefined;
      // A code that the table doesn't list becomes false, a refusal without further detail.
      return checkRefusals[code] ?? false;
    },
);

interface ResendOtpRequest {
  /** "Phone" or "Email". */
  otpType: string;
  /** The number or address that the code goes to. */
  otpId: string;
  userId: string;
  registrationType?: string;
}

export const handleResendOtpAction = whileLoading(
  (request: ResendOtpRequest, config) =>
    async (dispatch, getState): Promise<CodeCheckResult> => {
      const { isAccepted, body, code } = await authAnswer(AuthAPI.resendOTP(request, config));
      if (!isStillWanted(config, getState(), 'signIn')) return false;
      // Success leaves no trace in the store; the caller has only this result to go by.
      if (isAccepted) return true;
      // One refusal is told twice: the store gets words to show, the caller gets a value looked up
      // by code. The network text steps in only when `msg` is null or undefined.
      dispatch(codeNotSent(body.msg ?? baseMessages.networkError));
      return codeRequestRefusals[code] ?? false;
    },
);

export interface RegisterUserDetailsRequest {
  profile: {
    userId: string;
    registrationType?: string;
    firstName?: string;
    lastName?: string;
    secondLastName?: string;
    email?: string;
    /** Without the market's suffix. */
    mobilePhone?: string;
  };
  /** Missing for a user of the browser sign-in. */
  credentials?: { password: { value: string } };
  termsAccepted?: readonly TermsAcceptedEntry[];
  consent?: NotificationConsent;
}

/** Makes a new user, or gives one who exists a new password. */
export const registerUserDetails = whileLoading(
  (request: RegisterUserDetailsRequest, config) =>
    async (dispatch): Promise<WordedResult> => {
      const { isOk, isAccepted, hasFailed, code, body } = await authAnswer(
        AuthAPI.registerUserDetails(request, config),
      );
      const { profile, credentials } = request;
      // A failure without a code leaves open whether the back end carried out the request. Only
      // then, and only if the request had a password, is there something to check; otherwise this
      // is falsy.
      const password = hasFailed && !code && credentials?.password.value;
      // The `&&` keeps the check from being dispatched without a password, as for a user of the
      // browser sign-in.
      const isSet = !!password && (await dispatch(isPasswordSet({ userId: profile.userId, password })));
      // Either proof is enough: with `isOk` false but `isSet` true the result is a success. `code`
      // and `msg` still come from the first call, so a success can carry the words of a failure.
      return { ...codedResult((isOk && isAccepted) || isSet, code), msg: body.msg };
    },
);

/**
 * Taken from the API method, so that the two can't drift apart.
 */
type StoreSearch = Parameters<typeof AuthAPI.getStoreData>[0];

const foundStoresShape = recordOf({ data: listOf() });

/** Resolves the stores of the customer who registers, false when they can't be had. */
export const getStoreDetailAction =
  (request: StoreSearch, config: RequestConfig): AppThunk<Promise<Store[] | false>> =>
  async dispatch => {
    const answer = await outcome(AuthAPI.getStoreData<{ data: Store[] }>(request, config), foundStoresShape);
    // An ok answer with an empty list counts as found: it dispatches `storesFound([])` and
    // resolves `[]`. That is truthy, so a caller who tests only for false must look at the length
    // too.
    dispatch(answer.ok ? storesFound(answer.data.data) : noStoresFound());
    return answer.ok && answer.data.data;
  };

interface StoreCheck {
  success: boolean;
  /** The store; for one that is refused, a code: 1 when it is registered already, 2 when no one knows it. */
  data?: Partial<Store> & { code?: number };
}

/** Whether a new user can sign up for a store. */
export const verifyStoreAction =
  ({ storeId }: { storeId: string }, config: RequestConfig): AppThunk<Promise<StoreCheck>> =>
  async () => {
    const { isOk, body } = await authAnswer<StoreCheck>(AuthAPI.verifyStore(storeId, config));
    // Only an explicit false refuses the store. With `isOk` true, a body without `success` gives
    // true, while `{ success: false, data: { code: 1 } }` gives false and hands on the code.
    // Nothing is dispatched.
    return { success: isOk && body.success !== false, data: body.data };
  };

export const emailToCallCenterAction = whileLoading(
  (request: CallCenterRequest, config) =>
    async (dispatch): Promise<CodedResult> => {
      const { isAccepted, code } = await authAnswer(AuthAPI.emailToCallCenter(request, config));
      // The store gets the same general message for each refusal; the particular code goes only to
      // the caller.
      dispatch(isAccepted ? callCenterAsked(request) : callCenterNotAsked(baseMessages.networkError));
      return codedResult(isAccepted, code);
    },
);
