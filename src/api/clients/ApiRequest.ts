/*
 * Sends JSON calls and sorts their answers into three ends: the whole answer, an empty text, or a
 * rejection. Each function of `ApiRequest` wraps the configuration in a new `Request`, whose
 * methods all go through `call`. That waits for a token renewal if one concerns this token, builds
 * the headers, sends, and lets `settle` judge the status. The configuration is shared with the
 * caller and can get a new token on the way, so the order of these steps matters.
 */
import { errorCodeOf, isWrongEntry } from '@/api/errorCode';
import type { ApiOutcome, ApiResponse, RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';
import { Platform } from '@/config/environment';

import { type Call, send } from './send';
import { startSessionCheck, withoutEndedToken } from './sessionCheck';

interface QueryOptions {
  params?: object;
}

interface DeleteOptions extends QueryOptions {
  data?: unknown;
}

/** Refusals that the caller looks at like any other answer. */
const expectedRefusals: Readonly<Record<number, ReadonlySet<string>>> = {
  [responseStatus.BAD_REQUEST]: new Set([
    responseStatus.USER_ALREADY_REGISTERED_103,
    responseStatus.PHONE_NO_ALREADY_REGISTERED_104,
    responseStatus.BACKEND_OTP_EXPIRED_109,
    responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110,
    responseStatus.REGISTRATION_NOT_SUCCESS_112,
    responseStatus.CUSTOMER_NOT_EXIST_113,
    responseStatus.INVALID_TOKEN_IN_FORGOT_PASS_123,
    responseStatus.USER_ALREADY_REGISTERED_124,
    responseStatus.COMMONLY_USED_PASSWORD,
    responseStatus.PASSWORD_USED_BEFORE,
    responseStatus.INVALID_RECOVERY_TOKEN_IN_FORGOT_PASS_131,
  ]),
  [responseStatus.Unprocessable_Content]: new Set([responseStatus.MAXIMUM_ORDER_LIMIT_EXCEED]),
};

/**
 * The first match decides: with both `bff-call` and `products-b2b-bff` set, only `authorization`
 * goes out. A missing token still gives its header, as "Bearer " with nothing behind it.
 */
function tokenHeaders(configuration: RequestConfig): Call['headers'] {
  const token = configuration.TOKEN ?? '';
  const authorization = `Bearer ${token}`;
  if (configuration['country-name'] || configuration['bff-call']) return { authorization };
  if (configuration['products-b2b-bff'] || configuration['bff-with-accessToken']) {
    return { 'okta-accesstoken': token, authorization };
  }
  // Here the token goes bare, without the "Bearer " prefix.
  return { 'okta-accesstoken': token, platform: Platform.Mobile };
}

const headersOf = (configuration: RequestConfig): Call['headers'] => ({
  'Content-Type': 'application/json',
  'x-api-key': configuration.API_KEY,
  siteId: configuration.API_SITE_ID || undefined,
  storeId: configuration.STOREID || undefined,
  'country-name': configuration['country-name'] || undefined,
  locale: configuration.locale || undefined,
  ...tokenHeaders(configuration),
});

/** Success is status 200 alone; what fails does so with the whole answer or, where no one asks for more, its body. */
function settle<T>(answer: ApiResponse<T>, { TOKEN }: RequestConfig): ApiOutcome<T> {
  const { status, data } = answer;
  if (status === responseStatus.OK) return answer;
  // A 204 ends here: the caller learns neither its status nor its body, only that nothing failed.
  if (status > 200 && status < 300) return '';
  if (status === responseStatus.UNAUTHORIZED) {
    // Not awaited: the caller gets its 401 at once while the check runs. The token goes along
    // because the session may hold a newer one by then.
    if (!isWrongEntry(errorCodeOf(data))) startSessionCheck(answer, TOKEN);
    return answer;
  }
  const expected = expectedRefusals[status];
  if (expected?.has(errorCodeOf(data))) return answer;
  // A 400 with an unlisted code rejects with the whole answer, so its status can still be read. A
  // 500 has no entry in the table and rejects with the body alone.
  throw expected ? answer : data;
}

/** The client of the main API and the aggregation back end, made anew for each call. */
class Request {
  constructor(private readonly configuration: RequestConfig) {}

  get<T>(path: string, { params }: QueryOptions = {}) {
    return this.call<T>({ method: 'GET', url: path, params });
  }

  delete<T>(path: string, { params, data }: DeleteOptions = {}) {
    return this.call<T>({ method: 'DELETE', url: path, params, data });
  }

  post<T>(path: string, body?: object) {
    return this.call<T>({ method: 'POST', url: path, data: body });
  }

  put<T>(path: string, body?: object) {
    return this.call<T>({ method: 'PUT', url: path, data: body });
  }

  private async call<T>(call: Omit<Call, 'baseURL' | 'headers' | 'timeout' | 'isUnasked'>): Promise<ApiOutcome<T>> {
    const { API_URL: baseURL, timeout, isUnasked } = this.configuration;
    // The renewal writes the new token into this same configuration object, so `headersOf` has to
    // run after the wait; built earlier, the headers would carry the ended token. If the renewal
    // rejects, nothing is sent.
    const renewal = withoutEndedToken(this.configuration);
    if (renewal) await renewal;
    const answer = await send<T>({ ...call, baseURL, timeout, isUnasked, headers: headersOf(this.configuration) });
    return settle(answer, this.configuration);
  }
}

/** The caller names the type of a successful answer's body. */
export const ApiRequest = {
  post: <T>(configuration: RequestConfig, path: string, body?: object) =>
    new Request(configuration).post<T>(path, body),
  get: <T>(configuration: RequestConfig, path: string, options?: QueryOptions) =>
    new Request(configuration).get<T>(path, options),
  put: <T>(configuration: RequestConfig, path: string, body?: object) => new Request(configuration).put<T>(path, body),
  del: <T>(configuration: RequestConfig, path: string, options?: DeleteOptions) =>
    new Request(configuration).delete<T>(path, options),
};
