import * as v from 'valibot';

import { responseStatus } from '@/config/codes/responseStatus';

import { isAnswer, type Refusal, refusalOf } from './outcome';
import type { ApiOutcome } from './types';

/**
 * How a call ended that orders or moves something. Unclear: the back end may have done it, although no answer says so.
 * Rejected: the call failed. Otherwise the back end answered, only not with what was asked for.
 */
export type Ending<T> = { kind: 'done'; data: T } | ({ kind: 'refused' | 'unclear'; rejected: boolean } & Refusal);

/** Without any answer. */
export const unclear: Ending<never> = { kind: 'unclear', rejected: true, ...refusalOf(undefined) };

const refusals: readonly number[] = [
  responseStatus.BAD_REQUEST,
  responseStatus.UNAUTHORIZED,
  responseStatus.Unprocessable_Content,
];

/** The bodies with status 200 that say yes, and those that say no. Any other one says nothing. */
interface Verdicts {
  done: v.GenericSchema;
  refused: v.GenericSchema;
}

/** As `outcome`, for what must not be done twice. */
export async function ending<T>(call: Promise<ApiOutcome<T>>, { done, refused }: Verdicts): Promise<Ending<T>> {
  let end: unknown;
  let rejected = false;
  try {
    const answer = await call;
    if (answer && answer.status === responseStatus.OK && v.is(done, answer.data)) {
      return { kind: 'done', data: answer.data };
    }
    end = answer;
  } catch (failure) {
    end = failure;
    rejected = true;
  }
  // Clients hand over whole what refuses. Of any other failure they leave the body, and a status in it is no proof.
  const saysNo =
    isAnswer(end) && (end.status === responseStatus.OK ? v.is(refused, end.data) : refusals.includes(end.status));
  return { kind: saysNo ? 'refused' : 'unclear', rejected, ...refusalOf(end) };
}
