import { send } from '@/api/clients/send';
import { isRecord } from '@/utils/isRecord';
import { getGlobal } from '@/writeback/globals';

import { getConfigData } from './endpoints';

/** A call that hangs would hold the uploader's lock until the next start. */
const timeout = 60_000;

export type ServiceAnswer =
  | { ok: true; data: Readonly<Record<string, unknown>>; errors?: unknown }
  /** The status is 0 when no answer came. */
  | { ok: false; status: number };

/** Past the main client: a 401 here is a failed call and says nothing about the session. */
export async function post(url: string, query: string, token: string | null): Promise<ServiceAnswer> {
  const headers = {
    'X-API-KEY': getGlobal('xapiKey'),
    'Content-Type': 'application/json',
    Authorization: getConfigData().hasUser ? `Bearer ${token}` : undefined,
  };
  const answer = await send({ method: 'POST', url, data: { query, variables: {} }, headers, timeout }).catch(
    () => undefined,
  );
  const { status = 0, data: body } = answer ?? {};
  // What is no record came from something else than the service, such as a network's log-in page.
  if (status < 200 || status > 299 || !isRecord(body)) return { ok: false, status };
  return { ok: true, data: isRecord(body.data) ? body.data : {}, errors: body.errors };
}
