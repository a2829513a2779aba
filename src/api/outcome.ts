import * as v from 'valibot';

import { responseStatus } from '@/config/codes/responseStatus';

import { RequestFailure } from './clients/send';
import { errorCodeOf, isWrongEntry } from './errorCode';
import type { ApiOutcome, ApiResponse } from './types';

export interface Refusal {
  /** 0 when no answer came, or none of which a status is left. */
  status: number;
  /** The back end's business code, '' without one. */
  code: string;
  /** What the back end or the connection says about it, '' without words. */
  message: string;
  data: unknown;
}

export type Outcome<T> =
  | { ok: true; data: T }
  /** Rejected: the call failed. Otherwise the back end answered, only not with what was asked for. */
  | ({ ok: false; rejected: boolean } & Refusal);

type Fields = Readonly<Record<string, unknown>>;

const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value !== null ? { ...value } : {});

/** A body can have a status and data of its own; headers and request make it an answer. */
export const isAnswer = (value: unknown): value is ApiResponse =>
  typeof value === 'object' &&
  value !== null &&
  'status' in value &&
  'data' in value &&
  'headers' in value &&
  'request' in value;

function refusalIn(body: unknown, answeredWith?: number): Refusal {
  const { message, statusCode, error_code } = fieldsOf(body);
  return {
    status: answeredWith ?? (Number(statusCode ?? error_code) || 0),
    code: errorCodeOf(body),
    message: typeof message === 'string' ? message : '',
    data: body,
  };
}

/** The one place that knows where the end of a call keeps its status, code and body. */
export function refusalOf(end: unknown): Refusal {
  if (end instanceof RequestFailure && end.response) return refusalOf(end.response);
  if (end instanceof Error) return { status: 0, code: '', message: end.message, data: undefined };
  if (isAnswer(end)) return refusalIn(end.data, end.status);
  return refusalIn(end);
}

/** The main client gives nothing of a success other than 200, the support service's client the whole answer. */
const isOtherSuccess = (answer: ApiOutcome<unknown>) => answer === '' || (answer?.status > 200 && answer.status < 300);

/** The session has run out. The screens that its renewal opens ask again, and so do callers that stay. */
export const isSessionOver = (answer: Outcome<unknown>): boolean =>
  !answer.ok && answer.status === responseStatus.UNAUTHORIZED && !isWrongEntry(answer.code);

/** The shape for a caller that reads no body. */
export const noBody = v.unknown();

const unreadable: Refusal = { status: 0, code: '', message: 'The answer has an unexpected shape', data: undefined };

/**
 * Turns the ends of a call, an answer, nothing or a failure, into one value. The call names the type of the body and
 * `shape` checks what the code would break on; the body goes on as it came. A success of another shape is a call that
 * failed. `none` is for lists: the body that another 2xx stands for, by which a back end says that there are no entries.
 */
export function outcome(call: Promise<ApiOutcome<unknown>>, shape: typeof noBody): Promise<Outcome<unknown>>;
export function outcome<T>(call: Promise<ApiOutcome<T>>, shape: v.GenericSchema, none?: T): Promise<Outcome<T>>;
export async function outcome<T>(call: Promise<ApiOutcome<T>>, shape: v.GenericSchema, none?: T): Promise<Outcome<T>> {
  try {
    const answer = await call;
    if (answer && answer.status === 200) {
      return v.is(shape, answer.data) ? { ok: true, data: answer.data } : { ok: false, rejected: true, ...unreadable };
    }
    if (none !== undefined && isOtherSuccess(answer)) return { ok: true, data: none };
    return { ok: false, rejected: false, ...refusalOf(answer) };
  } catch (failure) {
    return { ok: false, rejected: true, ...refusalOf(failure) };
  }
}
