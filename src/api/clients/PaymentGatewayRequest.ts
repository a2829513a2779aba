/*
 * Sends GET and POST calls to the payment host with a trace id, a country derived from the site
 * and the token if there is one. Both functions share `request`, and `settleService` decides
 * whether the answer is returned or its body thrown.
 */
import type { RequestConfig } from '@/api/types';
import { getAppRegion } from '@/config/byMarket/appRegion';
import { APITimeoutTime } from '@/config/environment';

import { paymentTrace } from './paymentTrace';
import { type Call, send } from './send';
import { settleService } from './settleService';

async function request<T>(
  method: Call['method'],
  path: string,
  { QPX_HOST, API_SITE_ID, TOKEN }: RequestConfig,
  options: Partial<Call>,
) {
  // The trace id is read anew for each call and is undefined until something sets it. `headers` in
  // `options` replace the whole set, trace id and country included.
  const answer = await send<T>({
    method,
    url: `${QPX_HOST}${path}`,
    headers: {
      'content-type': 'application/json',
      requestTraceId: paymentTrace.randomUUID,
      country: getAppRegion(API_SITE_ID),
      authorization: TOKEN ? `Bearer ${TOKEN}` : '',
    },
    timeout: APITimeoutTime,
    ...options,
  });
  return settleService(answer, TOKEN);
}

/** The client of the payment gateway; `options` replace what is sent otherwise and hold the body in `data`. */
export const PaymentGatewayRequest = {
  getRequest: <T>(path: string, configuration: RequestConfig, options: Partial<Call> = {}) =>
    request<T>('GET', path, configuration, options),
  postRequest: <T>(path: string, configuration: RequestConfig, options: Partial<Call> = {}) =>
    request<T>('POST', path, configuration, options),
};
