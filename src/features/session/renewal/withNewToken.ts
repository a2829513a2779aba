import type { ApiOutcome, RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';
import { session } from '@/features/session/session';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import type { AppThunk } from '@/state/types';

/**
 * For what the user does. With an access token that had run out nothing was done, so it is sent once more after the
 * renewal, and whatever else the action sends with `config` has the new token too.
 */
export const withNewToken =
  <T>(config: RequestConfig, send: () => Promise<ApiOutcome<T>>): AppThunk<Promise<ApiOutcome<T>>> =>
  async (_, getState) => {
    const answer = await send();
    if (!answer || answer.status !== responseStatus.UNAUTHORIZED) return answer;
    await session.refusalsAnswered();
    const { TOKEN } = requestConfig(getState());
    if (TOKEN === config.TOKEN || !isStillWanted(config, getState(), 'signIn')) return answer;
    config.TOKEN = TOKEN;
    return send();
  };
