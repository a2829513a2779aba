/*
 * Builds the requests that send and check these codes. Each thunk derives the user id from the
 * phone number and the current state, marks the request as an UPDATE and returns what the
 * verification action answers, using the request config of its caller.
 */
import type { RequestConfig } from '@/api/types';
import { OtpTypes, RegistrationTypes } from '@/config/codes/loginVocabulary';
import { OTPFlowType } from '@/config/constants/account';
import type { CodedResult } from '@/features/session/signIn/authAnswer';
import { userIdOf } from '@/features/session/signIn/provider';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';
import {
  handleResendOtpAction,
  verifyMobileProfileAction,
  verifyRegisterCodeAction,
} from '@/features/session/verification/registration';
import type { AppThunk } from '@/state/types';

// The codes of users whose phone number is being changed: their sign-in waits for them.

interface Update {
  phone: string;
}

export const sendUpdateCode =
  ({ phone }: Update, config: RequestConfig): AppThunk<Promise<CodedResult>> =>
  (dispatch, getState) => {
    // Worked out when the thunk runs, not when it is created, so it follows the state of that
    // moment.
    const userId = userIdOf(getState(), phone);
    const request = { userIdType: OtpTypes.PHONE, userId, registrationType: RegistrationTypes.UPDATE };
    return dispatch(verifyMobileProfileAction(request, config));
  };

export const mailUpdateCode =
  ({ phone, email }: Update & { email: string }, config: RequestConfig): AppThunk<Promise<CodeCheckResult>> =>
  (dispatch, getState) => {
    const userId = userIdOf(getState(), phone);
    // The address goes in as otpId, while the user is still identified by the phone number.
    const request = { otpType: OtpTypes.EMAIL, otpId: email, userId, registrationType: RegistrationTypes.UPDATE };
    return dispatch(handleResendOtpAction(request, config));
  };

/**
 * Unlike the two senders it can resolve undefined, so a caller has to allow for a check without a
 * result. Its request also carries the PasswordReset flow type.
 */
export const checkUpdateCode =
  ({ phone, code }: Update & { code: string }, config: RequestConfig): AppThunk<Promise<CodeCheckResult | undefined>> =>
  (dispatch, getState) => {
    const request = {
      userId: userIdOf(getState(), phone),
      registrationType: RegistrationTypes.UPDATE,
      otpFlowType: OTPFlowType.PasswordReset,
      code,
    };
    return dispatch(verifyRegisterCodeAction(request, config));
  };
