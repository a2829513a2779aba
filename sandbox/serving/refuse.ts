/*
 * Builds the refusals of the main API and picks the HTTP status that goes with each business code.
 * Two sets single out the codes answered with 401 and 200; any other code gets 400. A caller of
 * `refuse` can pass a status of its own, which then replaces the one looked up.
 */
import type { Context } from 'hono';

import { responseStatus } from '@/config/codes/responseStatus';

/**
 * These answer with status 401.
 */
const wrongEntries = new Set<string>([
  responseStatus.INCORRECT_COMBINATION_100,
  responseStatus.INCORRECT_TAX_NUMBER_101,
  responseStatus.INCORRECT_DALVERO_CODE_102,
  responseStatus.INCORRECT_OTP_VERIFICATION_CODE_105,
  responseStatus.INCORRECT_EMAIL_VERIFICATION_CODE_106,
  responseStatus.ERP_CUSTOMER_PROFILE_NOT_EXIST_PHONE_114,
]);

/** These travel with status 200, although nothing was done. */
const softRefusals = new Set<string>([
  responseStatus.VAT_PHONE_COMBINATION_NOT_MATCHING_121,
  responseStatus.ERROR_WITH_MIGRATION_STATUS_125,
  responseStatus.PASSWORD_CANNOT_BE_CURRENT_PASSWORD,
  responseStatus.INCORRECT_CURRENT_PASSWORD,
  responseStatus.RECENTLY_USED_PASSWORD,
  responseStatus.CUST_INVOICE_COMBINATION_NOT_MATCHING_134,
]);

/**
 * The 401 set is asked first, so a code listed in both sets would travel as 401.
 */
function usualStatus(errorCode: string): 200 | 400 | 401 {
  if (wrongEntries.has(errorCode)) return 401;
  return softRefusals.has(errorCode) ? 200 : 400;
}

/** Answers that the main API won't do it, with the business code that says why. */
export const refuse = (context: Context, errorCode: string, status = usualStatus(errorCode)) =>
  context.json(
    {
      success: false,
      errorCode,
      locked: errorCode === responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110,
      msg: `Refused with code ${errorCode}.`,
    },
    status,
  );
