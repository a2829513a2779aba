import type { ApiResponse, RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';

import { startSessionCheck } from './sessionCheck';

/** For services beside the main API: any success counts, and every 401 is about the session. */
export function settleService<T>(answer: ApiResponse<T>, token: RequestConfig['TOKEN']): ApiResponse<T> {
  const { status, data } = answer;
  if (status === responseStatus.UNAUTHORIZED) startSessionCheck(answer, token);
  else if (status < 200 || status > 299) throw data;
  return answer;
}
