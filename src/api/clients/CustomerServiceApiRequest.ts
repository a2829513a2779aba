import type { ApiResponse, RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';

import { soon } from './endpoints';
import { type Call, RequestFailure, send } from './send';
import { tokenAfter } from './sessionCheck';

/** Settings end with a slash or don't: what is joined has one slash at each seam. Fails when a setting is missing. */
function baseAddress({ CUSTOMER_SUPPORT_URL, CUSTOMER_SUPPORT_APPLICATION_ID }: RequestConfig): string {
  const joined = `${CUSTOMER_SUPPORT_URL}/${CUSTOMER_SUPPORT_APPLICATION_ID}`.replace(/\/{2,}/g, '/');
  // Parsing gives the scheme its two slashes back.
  return new URL(joined).href.replace(/\/$/, '');
}

type SupportCall = Pick<Call, 'method' | 'url' | 'params' | 'data'>;

const ask = <T>(configuration: RequestConfig, call: SupportCall): Promise<ApiResponse<T>> =>
  send<T>({
    ...call,
    timeout: configuration.timeout,
    baseURL: baseAddress(configuration),
    params: { ...call.params, apiVersion: 'v1.0' },
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${configuration.TOKEN ?? ''}` },
  });

async function request<T>(configuration: RequestConfig, call: SupportCall): Promise<ApiResponse<T>> {
  let answer = await ask<T>(configuration, call);
  if (answer.status === responseStatus.UNAUTHORIZED) {
    // Nothing was done, so it goes once more, whatever it is.
    const TOKEN = await tokenAfter(configuration.TOKEN);
    if (TOKEN) answer = await ask<T>({ ...configuration, TOKEN }, call);
  }
  if (answer.status < 200 || answer.status > 299) {
    throw new RequestFailure(`Customer support answered with status ${answer.status}`, answer);
  }
  return answer;
}

/** The client of the customer-support service. Its 401 says that the token has run out, not that the session has ended. */
export const CustomerServiceApiRequest = {
  get: <T>(configuration: RequestConfig, path: string, params?: object) =>
    request<T>(soon(configuration), { method: 'GET', url: path, params }),
  post: <T>(configuration: RequestConfig, path: string, params?: object, data?: object) =>
    request<T>(configuration, { method: 'POST', url: path, params, data }),
};
