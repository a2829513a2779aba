/*
 * Sends a call, GET unless told otherwise, to host, path and client key joined as they stand, and
 * leaves the verdict on the answer to `settleService`.
 */
import type { RequestConfig } from '@/api/types';

import { type Call, send } from './send';
import { settleService } from './settleService';

/** Asks the experiment service; `options` replace what is sent otherwise. */
export async function GrowthBookRequest<T>(configuration: RequestConfig, path = '', options: Partial<Call> = {}) {
  const { GROWTH_BOOK_HOST, GROWTH_BOOK_CLIENT_KEY, TOKEN } = configuration;
  // `headers` in `options` replace both headers here, the token included.
  const answer = await send<T>({
    method: 'GET',
    url: `${GROWTH_BOOK_HOST}${path}${GROWTH_BOOK_CLIENT_KEY}`,
    headers: { 'content-type': 'application/json', authorization: TOKEN ? `Bearer ${TOKEN}` : '' },
    ...options,
  });
  return settleService(answer, TOKEN);
}
