/*
 * Turns the code of a failed request into something to show, in three separate ways. One lookup
 * gives a single translation key, one gives a fallback text by status, and one builds the pair of
 * keys for the failure popup. The first and the last fall back to a general message for an unknown
 * code; the lookup by status returns undefined and leaves that case to its caller.
 */
import { responseStatus } from './responseStatus';

/**
 * Shared by a bad request and by a resource that was not found, so a change here alters both
 * messages.
 */
const propertyNotFound =
  "Sorry. we couldn't find the property information in our database. The error is reported and we are working to resolve the issue as soon as possible.";

export const baseMessages = {
  invalidRequestDetails: propertyNotFound,
  networkError:
    "Sorry. It's not you, something is wrong on our side. We are working to resolve the issue as soon as possible.",
  notFound: propertyNotFound,
  unAuthorized: 'User is not authorized to get this data.',
  requestTimeout: 'Request has taken too much time to get data.',
  serviceUnavailable: 'Service is not available for requested data.',
  /** A translation key, unlike the others. */
  credentialsNotFound: 'authentication.number_password_wrong_error',
} as const;

/** An HTTP status (a number) or a business code (a text); 101 and "101" are different codes. */
type Code = number | string | null | undefined;

/**
 * Also the answer for a null or undefined code, since neither has an entry in the map.
 */
const somethingWentWrong = 'authenticate.something_went_wrong';

/**
 * A Map compares keys without converting them. In a plain object 406 and "406" would be the same
 * key, and a business code could take the message of an HTTP status.
 */
const messageKeys: ReadonlyMap<Code, string> = new Map<Code, string>([
  [responseStatus.NOT_ACCEPTABLE, 'authentication.reset_new_password_text'],
  [responseStatus.ORDER_CREDIT_BLOCKED, 'order.credit_blocked'],
  [responseStatus.ORDER_CREDIT_LIMIT_EXCEEDED, 'order.credit_limit_exceeded'],
  [responseStatus.CUSTOMER_BLOCKED, 'authentication.customer_blocked'],
  [responseStatus.ORDER_SALES_BLOCKED, 'order.sales_blocked'],
  [responseStatus.USER_ALREADY_EXISTS, 'authentication.customer_already_registered'],
  [responseStatus.MAY_HAVE_ARRIVED, 'order.may_have_arrived'],
  // 127 and 131 have no texts of their own.
  [responseStatus.PASSWORD_CANNOT_BE_CURRENT_PASSWORD, 'error.error_title_129'],
  [responseStatus.COMMONLY_USED_PASSWORD, 'error.error_title_128'],
  [responseStatus.PASSWORD_USED_BEFORE, 'error.error_title_129'],
  [responseStatus.INCORRECT_CURRENT_PASSWORD, 'error.error_title_130'],
  [responseStatus.INVALID_RECOVERY_TOKEN_IN_FORGOT_PASS_131, 'error.error_title_123'],
  [responseStatus.RECENTLY_USED_PASSWORD, 'error.error_title_132'],
]);

/** The translation key of a failure's message. */
export const getAPIErrorMessage = (code: Code): string => messageKeys.get(code) ?? somethingWentWrong;

/**
 * The values are finished English sentences, except for the credentials entry: status 600 gives a
 * key that still has to be translated.
 */
const messagesByStatus: ReadonlyMap<Code, string> = new Map<Code, string>([
  [responseStatus.BAD_REQUEST, baseMessages.invalidRequestDetails],
  [responseStatus.UNAUTHORIZED, baseMessages.unAuthorized],
  [responseStatus.NOT_FOUND, baseMessages.notFound],
  [responseStatus.REQUEST_TIMEOUT, baseMessages.requestTimeout],
  [responseStatus.INTERNAL_SERVER_ERROR, baseMessages.networkError],
  [responseStatus.SERVICE_UNAVAILABLE, baseMessages.serviceUnavailable],
  [responseStatus.CREDENTIAL_NOTFOUND, baseMessages.credentialsNotFound],
]);

/**
 * Statuses outside the map, such as 502, give undefined, so the caller needs a text of its own.
 */
export const getBaseMessage = (status: Code): string | undefined => messagesByStatus.get(status);

/** The business codes with a title and a description of their own: 100 to 126, and 134. */
const explainedCode = /^1([01]\d|2[0-6]|34)$/;

/** The translation keys of the failure popup's title and description. */
export function getAPIErrorMessages(errorCode: Code): { errorTitle: string; errorDescription: string } {
  // The type check comes first because test would turn the number 101 into "101" and let it match.
  // "126" keeps its own entry, while "127", "1340" and a missing code become "general".
  // getAPIErrorMessage treats "127" differently and borrows the title of 129.
  const entry = typeof errorCode === 'string' && explainedCode.test(errorCode) ? errorCode : 'general';
  return { errorTitle: `error.error_title_${entry}`, errorDescription: `error.error_description_${entry}` };
}
