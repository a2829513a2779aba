import axios from 'axios';

import type { ApiResponse } from '@/api/types';
import { CallTimeoutTime } from '@/config/environment';

export interface Call {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** The whole address, or what follows `baseURL`. */
  url: string;
  baseURL?: string;
  params?: object;
  data?: unknown;
  /** Those without a value are not sent. */
  headers: Readonly<Record<string, string | undefined>>;
  /** Milliseconds; a minute without it. */
  timeout?: number;
  /** Told to the session with an answer that refuses it. */
  isUnasked?: boolean;
}

/**
 * A call that got no answer, or one that its client counts as an error.
 * It keeps nothing of the request: its headers hold the token, and failures end up in logs.
 */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly response?: ApiResponse,
  ) {
    super(message);
  }
}

/** Resolves to the answer whatever its status is, and rejects when none comes. */
export async function send<T>({ isUnasked, ...call }: Call): Promise<ApiResponse<T>> {
  const { data, status, headers } = await axios
    .request<T>({
      ...call,
      timeout: call.timeout ?? CallTimeoutTime,
      withCredentials: false,
      validateStatus: () => true,
      // The client drops the content type of a request whose body is undefined; the back ends want it on every one.
      transformRequest: body => (body === undefined ? null : JSON.stringify(body)),
    })
    .catch((error: Error) => {
      throw new RequestFailure(error.message);
    });
  return {
    status,
    data,
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)])),
    request: { url: axios.getUri(call), method: call.method, isUnasked },
  };
}
