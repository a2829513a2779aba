import { responseStatus } from '@/config/codes/responseStatus';

const {
  LOCKED_OTP_VERIFICATION: locked,
  WRONG_OTP: wrong,
  OTP_EXPIRED: expired,
  INVALID_TOKEN_IN_FORGOT_PASS_123: invalidToken,
  ACCESS_TOKEN_EXPIRED_CODE_118: sessionExpired,
} = responseStatus;

/** True: accepted. Any other text than those of `responseStatus` is a business code. */
export type CodeCheckResult = boolean | string;

type Refusals = Readonly<Record<string, CodeCheckResult | undefined>>;

/** What a business code means where a one-time code is asked for. */
export const sendRefusals: Refusals = { [responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110]: locked };

/** For users who may be signed in, so that their session can have run out. */
export const codeRequestRefusals: Refusals = { ...sendRefusals, [sessionExpired]: sessionExpired };

export const recoveryRefusals: Refusals = {
  ...sendRefusals,
  [responseStatus.INCORRECT_OTP_VERIFICATION_CODE_105]: wrong,
  [responseStatus.INCORRECT_EMAIL_VERIFICATION_CODE_106]: wrong,
};

/** And where one is checked. */
export const checkRefusals: Refusals = {
  ...recoveryRefusals,
  [responseStatus.BACKEND_OTP_EXPIRED_109]: expired,
  [responseStatus.INVALID_TOKEN_IN_FORGOT_PASS_123]: invalidToken,
};

export const recoveryCheckRefusals: Refusals = {
  ...checkRefusals,
  [responseStatus.INVALID_RECOVERY_TOKEN_IN_FORGOT_PASS_131]: invalidToken,
};
