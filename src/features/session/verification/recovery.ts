/*
 * Leads a user who forgot the password through three requests: one has a code sent, one checks it,
 * one sets the new password. The first yields a recovery token and the second a state token; both
 * go into the state by way of the dispatched actions, and the caller hands them to the next step.
 * The last step also reads `forgetEmail` from the state to know whose password it is, so
 * setEmailForResendCode has to run before it. Success is read from the status in the answer's
 * body, and refusals are translated by the tables of codeCheckResult.
 */
import { AuthAPI } from '@/api/services/AuthAPI';
import { getAPIErrorMessage } from '@/config/codes/errorMessages';
import { responseStatus } from '@/config/codes/responseStatus';
import {
  RESET_PASSWORD_ERROR,
  RESET_PASSWORD_SUCCESS,
  SET_FORGET_EMAIL,
  UPDATE_RESEND_CODE_TIMER,
  VALIDATE_PROFILE_ERROR,
  VALIDATE_PROFILE_SUCCESS,
  VERIFY_RECOVERY_ERROR,
  VERIFY_RECOVERY_SUCCESS,
} from '@/features/session/actionTypes';
import { authAnswer, type CodedResult, codedResult } from '@/features/session/signIn/authAnswer';
import { isPasswordSet } from '@/features/session/signIn/newPassword';
import { userIdOf } from '@/features/session/signIn/provider';
import { forgetPassword, replaceRememberedPassword } from '@/features/session/signIn/rememberMe';
import type { UserState } from '@/features/session/types';
import { whileLoading } from '@/features/session/whileLoading';
import { StorageService } from '@/state/storage/StorageService';

import { type CodeCheckResult, recoveryCheckRefusals, recoveryRefusals } from './codeCheckResult';

const recoveryStarted = (recoveryToken?: string) => ({ type: VALIDATE_PROFILE_SUCCESS, payload: { recoveryToken } });
const recoveryRefused = () => ({ type: VALIDATE_PROFILE_ERROR });
const codeAccepted = (stateToken?: string) => ({ type: VERIFY_RECOVERY_SUCCESS, payload: { stateToken } });
const codeRefused = () => ({ type: VERIFY_RECOVERY_ERROR });
const passwordReset = () => ({ type: RESET_PASSWORD_SUCCESS });
const passwordRefused = (errorMessageKey: string) => ({ type: RESET_PASSWORD_ERROR, payload: { errorMessageKey } });

/** The name for which the code can be sent again from the next screen. */
export const setEmailForResendCode = (username: string) => ({ type: SET_FORGET_EMAIL, payload: username });
export const setResendCodeTime = (time: UserState['resendCodeTime']) => ({
  type: UPDATE_RESEND_CODE_TIMER,
  payload: time,
});

export type RecoveryAction = ReturnType<
  | typeof recoveryStarted
  | typeof recoveryRefused
  | typeof codeAccepted
  | typeof codeRefused
  | typeof passwordReset
  | typeof passwordRefused
  | typeof setEmailForResendCode
  | typeof setResendCodeTime
>;

interface RecoveryRequest {
  userIdType: string;
  username: string;
}

/** Has a code sent to a user who forgot the password. Resolves nothing when no one said why there is none. */
export const validateProfileAction = whileLoading(
  (request: RecoveryRequest, config) =>
    async (dispatch): Promise<CodeCheckResult | undefined> => {
      const { body, code, hasFailed } = await authAnswer<{ recoveryToken: string }>(
        AuthAPI.passwordRecovery(request, config),
      );
      // Only this status counts as success; an answer with any other one is a refusal, even if the
      // request itself went through.
      if (body.status === 'RECOVERY') {
        dispatch(recoveryStarted(body.recoveryToken));
        return true;
      }
      dispatch(recoveryRefused());
      if (!code) return undefined;
      // A listed code becomes its common text, as the one for more than three attempts becomes
      // LOCKED_OTP_VERIFICATION. An unlisted code is handed back as it is if the request failed,
      // and gives false otherwise.
      return recoveryRefusals[code] ?? (hasFailed && code);
    },
);

interface RecoveryCheck {
  username: string;
  /**
   * Comes from validateProfileAction; null as long as the state holds none.
   */
  recoveryToken: string | null;
  code: string;
}

/** Resolves nothing when no one judged the code. */
export const verifyCodeAction = whileLoading(
  (request: RecoveryCheck, config) =>
    async (dispatch): Promise<CodeCheckResult | undefined> => {
      const { body, code, hasFailed } = await authAnswer<{ stateToken: string }>(
        AuthAPI.verifyRecovery(request, config),
      );
      if (body.status === 'PASSWORD_RESET') {
        dispatch(codeAccepted(body.stateToken));
        return true;
      }
      // An unlisted code gives plain false here, whereas validateProfileAction can hand it back to
      // the caller.
      const result = recoveryCheckRefusals[code] ?? false;
      // A code that came too late says nothing about an earlier one that was accepted.
      const isOutdated =
        result === responseStatus.OTP_EXPIRED || result === responseStatus.INVALID_TOKEN_IN_FORGOT_PASS_123;
      // The test is on the translated result, so it covers several codes: BACKEND_OTP_EXPIRED_109
      // arrives as OTP_EXPIRED, for example. The caller still gets that text, but the state is
      // left alone.
      if (!isOutdated) dispatch(codeRefused());
      // A failure without a code has passed through as false, so codeRefused was dispatched; the
      // caller nevertheless learns that there was no verdict.
      return hasFailed && !code ? undefined : result;
    },
);

interface NewPassword {
  stateToken: string | null;
  newPassword: string;
}

/**
 * Sets the new password and brings the remembered one into line with it before success is
 * announced.
 */
export const validateResetPaswordAction = whileLoading(
  (request: NewPassword, config) =>
    async (dispatch, getState): Promise<CodedResult> => {
      const { body, code, hasFailed } = await authAnswer(AuthAPI.resetPassword(request, config));
      const userId = getState().user.forgetEmail;
      // A request that failed without a code leaves open whether the password was changed, so the
      // new one is tried for this user. A code is a verdict, and then nothing is tried.
      const isSet = hasFailed && !code && (await dispatch(isPasswordSet({ userId, password: request.newPassword })));
      const success = body.status === 'SUCCESS' || isSet;
      if (success) {
        const remembered = StorageService.getLocalItem('rememberMe.mobile');
        // Who is remembered by a mail address can be this user, too.
        if (!remembered) await forgetPassword();
        else if (userIdOf(getState(), remembered) === userId) await replaceRememberedPassword(request.newPassword);
      }
      dispatch(success ? passwordReset() : passwordRefused(getAPIErrorMessage(code)));
      return codedResult(success, code);
    },
);
