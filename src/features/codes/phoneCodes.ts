import type { RequestConfig } from '@/api/types';
import { OtpTypes } from '@/config/codes/loginVocabulary';
import { userIdType } from '@/config/constants/account';
import { sendVerificationCode } from '@/features/rewards/verificationCodes';
import { userIdOf } from '@/features/session/signIn/provider';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';
import { handleResendOtpAction, verifyRegisterCodeAction } from '@/features/session/verification/registration';
import type { AppThunk } from '@/state/types';

interface PhoneCodeRequest {
  /** The user's own number. */
  mobile: string;
  /** The code goes here instead. */
  alternateMobile?: string;
}

/** Has a code sent to who has this phone number. Resolves true when it is on its way. */
export const sendPhoneCode =
  ({ mobile, alternateMobile }: PhoneCodeRequest, config: RequestConfig): AppThunk<Promise<boolean | undefined>> =>
  (dispatch, getState) => {
    const request = {
      userId: userIdOf(getState(), mobile),
      userIdType: userIdType.Phone,
      alternativePhone: alternateMobile,
    };
    return dispatch(sendVerificationCode(request, config));
  };

interface MailCodeRequest {
  /** Names the user. */
  mobile: string;
  /** The code goes here. */
  email: string;
}

/** The same by mail. */
export const sendMailCode =
  ({ mobile, email }: MailCodeRequest, config: RequestConfig): AppThunk<Promise<CodeCheckResult>> =>
  (dispatch, getState) => {
    const request = { otpType: OtpTypes.EMAIL, otpId: email, userId: userIdOf(getState(), mobile) };
    return dispatch(handleResendOtpAction(request, config));
  };

interface PhoneCodeCheck {
  mobile: string;
  code: string;
  /** One of `OTPFlowType`. */
  otpFlowType?: string;
}

export const checkPhoneCode =
  ({ mobile, ...check }: PhoneCodeCheck, config: RequestConfig): AppThunk<Promise<CodeCheckResult | undefined>> =>
  (dispatch, getState) =>
    dispatch(verifyRegisterCodeAction({ userId: userIdOf(getState(), mobile), ...check }, config));
