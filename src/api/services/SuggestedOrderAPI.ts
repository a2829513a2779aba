import { path } from '@/api/clients/path';
import { send } from '@/api/clients/send';
import { startSessionCheck, withoutEndedToken } from '@/api/clients/sessionCheck';
import type { ApiResponse, RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';

export interface GraphQLPayload {
  data: { query: string };
}

/** The client of the suggested-order service. Every kind of success counts as 200. */
async function GraphQLRequest<T>(
  configuration: RequestConfig,
  payload: GraphQLPayload,
  address: string,
): Promise<ApiResponse<T>> {
  const renewal = withoutEndedToken(configuration);
  if (renewal) await renewal;
  const { KVD_API_URL, TOKEN, timeout, isUnasked } = configuration;
  // An address without a host would send the token to wherever the app is served from.
  if (!KVD_API_URL || KVD_API_URL === 'false') throw new Error('The suggested-order service has no address');
  const answer = await send<T>({
    method: 'POST',
    url: KVD_API_URL + address,
    data: payload.data,
    headers: { 'content-type': 'application/json', authorization: TOKEN ? `Bearer ${TOKEN}` : '' },
    timeout,
    isUnasked,
  });
  if (answer.status >= 200 && answer.status < 300) return { ...answer, status: responseStatus.OK };
  if (answer.status !== responseStatus.UNAUTHORIZED) throw answer.data;
  startSessionCheck(answer, TOKEN);
  return answer;
}

export const SuggestedOrderAPI = {
  /** With a digest the service's cache keeps the answer under it. */
  suggestedOrder: <T>({ payload, hashCode }: { payload: GraphQLPayload; hashCode?: string }, config: RequestConfig) =>
    GraphQLRequest<T>(config, payload, hashCode ? path`suggestedorder?sha256hash=${hashCode}` : 'suggestedorder'),
};
