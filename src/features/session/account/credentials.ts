/*
 * Changes what an account signs in with, its user id and its password, and closes the account.
 * Each thunk sends its request through AuthAPI, has authAnswer read the reply, and reduces it to a
 * check result, a coded result or a boolean. A new phone number takes two steps, a code sent to it
 * and then the change itself. When a change fails without a code, the new details are tried with
 * isPasswordSet before a failure is reported.
 */
import { AuthAPI } from '@/api/services/AuthAPI';
import { authAnswer, type CodedResult, codedResult } from '@/features/session/signIn/authAnswer';
import { isPasswordSet } from '@/features/session/signIn/newPassword';
import { replaceRememberedPassword } from '@/features/session/signIn/rememberMe';
import { type CodeCheckResult, codeRequestRefusals } from '@/features/session/verification/codeCheckResult';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';

interface NewUserIdOtpRequest {
  userIdType: string;
  newUserId: string;
}

/** Has a code sent to the number that the user wants to change to. */
export const newPhoneNumberVerifyAction = whileLoading(
  (request: NewUserIdOtpRequest, config) => async (): Promise<CodeCheckResult> => {
    const { isAccepted, code } = await authAnswer(AuthAPI.newUserIdOTP(request, config));
    // A refusal listed in codeRequestRefusals gives its own entry, and an unlisted code gives
    // plain false.
    return isAccepted || (codeRequestRefusals[code] ?? false);
  },
);

interface NewEmailOtpRequest {
  /** The user id until now. */
  userId: string;
  userIdType: string;
  email: string;
}

export const newEmailVerifyAction = whileLoading(
  (request: NewEmailOtpRequest, config) => async (): Promise<CodeCheckResult> => {
    const { isAccepted, code } = await authAnswer(AuthAPI.newEmailOTP(request, config));
    return isAccepted || (codeRequestRefusals[code] ?? false);
  },
);

interface ChangeUserIdRequest {
  profile: { newUserId: string; storeId?: string };
  credentials: { password: { value: string } };
}

export const phoneNumberUpdateAction = whileLoading(
  (request: ChangeUserIdRequest, config) =>
    async (dispatch): Promise<CodedResult> => {
      const { isAccepted, hasFailed, code } = await authAnswer(AuthAPI.changeUserId(request, config));
      const { profile, credentials } = request;
      const own = { userId: profile.newUserId, password: credentials.password.value, isOwn: true };
      // A failure without a code leaves open whether the change took place, so the new id is tried
      // with the password. A code settles it and no attempt is made.
      const isSet = hasFailed && !code && (await dispatch(isPasswordSet(own)));
      return codedResult(isAccepted || isSet, code);
    },
);

interface ChangePasswordRequest {
  user_id: { value?: string };
  oldPassword: { value: string };
  newPassword: { value: string };
}

export const changePasswordAction = whileLoading(
  (request: ChangePasswordRequest, config) =>
    async (dispatch, getState): Promise<CodedResult> => {
      const { isOk, hasFailed, body, code } = await authAnswer<{ password: unknown }>(
        AuthAPI.changePassword(request, config),
      );
      const { user_id: user, newPassword } = request;
      const own = { userId: user.value ?? '', password: newPassword.value, isOwn: true };
      const isChanged =
        (isOk && Boolean(body.password)) || (hasFailed && !code && (await dispatch(isPasswordSet(own))));
      // Replaced only once the change is confirmed and the sign-in still wants this call, so that
      // a late answer does not overwrite what is remembered by then.
      if (isChanged && isStillWanted(config, getState(), 'signIn')) await replaceRememberedPassword(newPassword.value);
      // The code of a failed call is blanked, so the caller gets codes only from answers that did
      // not fail.
      return codedResult(isChanged, hasFailed ? '' : code);
    },
);

/** Closes the user's account. */
export const deactivateAccountAction = whileLoading((_params: unknown, config) => async (): Promise<boolean> => {
  const { isOk, isAccepted } = await authAnswer(AuthAPI.deactivateOnlineAccount(config));
  return isOk && isAccepted;
});
