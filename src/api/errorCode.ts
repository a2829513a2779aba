import { responseStatus } from '@/config/codes/responseStatus';

/** The business code in the body of an answer; '' without one. Codes are texts: a number is none. */
export function errorCodeOf(body: unknown): string {
  const code = typeof body === 'object' && body !== null && 'errorCode' in body ? body.errorCode : '';
  return typeof code === 'string' ? code : '';
}

const wrongEntries = new Set<string>([
  responseStatus.INCORRECT_COMBINATION_100,
  responseStatus.INCORRECT_TAX_NUMBER_101,
  responseStatus.INCORRECT_DALVERO_CODE_102,
  responseStatus.INCORRECT_OTP_VERIFICATION_CODE_105,
  responseStatus.INCORRECT_EMAIL_VERIFICATION_CODE_106,
  responseStatus.ERP_CUSTOMER_PROFILE_NOT_EXIST_PHONE_114,
  responseStatus.API_ACCESS_PERMISSION_ERROR_120,
]);

/** An answer 401 with such a code is about what the user typed or asked for, not about the session. */
export const isWrongEntry = (code: string): boolean => wrongEntries.has(code);
