import type { Ending } from '@/api/ending';
import { responseStatus } from '@/config/codes/responseStatus';
import { session } from '@/features/session/session';

/**
 * For what is sent once: a refused session is renewed before anyone hears of the refusal. That can open the tabs anew,
 * and the error has to show on what is open then.
 */
export async function onceRenewed<Answer>(call: Promise<Ending<Answer>>): Promise<Ending<Answer>> {
  const end = await call;
  if (end.kind !== 'done' && end.status === responseStatus.UNAUTHORIZED) await session.refusalsAnswered();
  return end;
}
