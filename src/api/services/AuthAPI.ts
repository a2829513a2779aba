/*
 * Covers login, recovery, registration, store lookup and changes of credentials. Most operations
 * are a fixed address handed to `postTo`; the ones written out here have to choose an address or
 * put a value into it. Profile checks choose by invoice number, and the store lookup by which
 * identifiers the caller has.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { postPhotoTo, postTo } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

interface StoreSearch {
  storeId?: string | number;
  customerId?: string | number;
  /** "mobile" searches by phone number, anything else by tax id. */
  type?: string;
  mobile?: string | number;
  taxId?: string | number;
  /** The Dominican Republic searches by both. */
  isCountryDO?: boolean;
}

interface UserActivity {
  storeId: string | number;
  activityType: string;
  isLogin?: boolean;
}

/** A customer who gives an invoice number is checked by it, anyone else at the given path. */
const checkProfileAt =
  (pathWithoutInvoice: string) =>
  <T>(body: object, configuration: RequestConfig) => {
    // An empty, null or missing invoice number counts as none: `{ invoiceNumber: '' }` goes to the
    // given path, `{ invoiceNumber: '8' }` to `auth/validateInvoiceNumber`. The `in` test comes
    // first because a plain `object` type does not let the property be read without it.
    const hasInvoice = 'invoiceNumber' in body && body.invoiceNumber;
    return ApiRequest.post<T>(configuration, hasInvoice ? 'auth/validateInvoiceNumber' : pathWithoutInvoice, body);
  };

/**
 * Reached only when neither store nor customer id is given. The type is tested before the country,
 * so "mobile" searches by phone alone even with `isCountryDO` set. The defaults keep a missing
 * number from being sent as the text "undefined": it becomes an empty value.
 */
function storeSearchPath({ type, mobile = '', taxId = '', isCountryDO }: StoreSearch): string {
  if (type === 'mobile') return path`auth/stores?mobile=${mobile}`;
  return isCountryDO ? path`auth/stores?mobile=${mobile}&taxId=${taxId}` : path`auth/stores?taxId=${taxId}`;
}

export const AuthAPI = {
  login: postTo('auth/login'),
  // The store id is used twice, in the address and again in the body, which is sent whole.
  logUserActivity: <T>(body: UserActivity, configuration: RequestConfig) =>
    ApiRequest.post<T>(configuration, path`points/${body.storeId}`, body),
  passwordRecovery: postTo('auth/forgotpwd'),
  verifyRecovery: postTo('auth/forgotpwd/verifyRecovery'),
  resetPassword: postTo('auth/credentials/reset_password'),
  validateProfile: checkProfileAt('auth/validateTaxId'),
  verifyUserId: <T>(userId: string, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`auth/verifyUserId?userId=${userId}`),
  // A store or customer id wins over phone and tax id, and then all of `params` becomes the query:
  // customer 9 with type "tax" gives `auth/stores?customerId=9&type=tax`. An id of 0 or an empty
  // string is falsy and falls through to the search by phone or tax id.
  getStoreData: <T>(params: StoreSearch, configuration: RequestConfig) =>
    params.storeId || params.customerId
      ? ApiRequest.get<T>(configuration, 'auth/stores', { params })
      : ApiRequest.get<T>(configuration, storeSearchPath(params)),
  verifyStore: <T>(storeId: string, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`auth/verifyStore?storeId=${storeId}`),
  validateUserProfile: checkProfileAt('auth/validateProfile'),
  verifyRegisterCode: postTo('auth/verifyCode'),
  registerUserDetails: postTo('auth'),
  generateCode: postTo('auth/generateCode'),
  storeImageUploadDetails: postPhotoTo('account/storeMapImage'),
  deactivateOnlineAccount: <T>(configuration: RequestConfig) => ApiRequest.post<T>(configuration, 'auth/deactivate'),
  changePassword: postTo('auth/changepwd'),
  resendOTP: postTo('auth/resendOtp'),
  watchedActivity: postTo('activity'),
  newUserIdOTP: postTo('auth/newUserIdOTP'),
  changeUserId: postTo('auth/changeUserId'),
  verifyMigrationStatus: postTo('auth/verifyMigrationStatus'),
  emailToCallCenter: postTo('auth/emailtocallcentre'),
  newEmailOTP: postTo('auth/newEmailOTP'),
};
