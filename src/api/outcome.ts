import { errorCodeOf } from './errorCode';
import { RequestFailure } from './send';
import type { ApiOutcome, ApiResponse } from './types';

interface Refusal {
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
const isAnswer = (value: object): value is ApiResponse =>
  'status' in value && 'data' in value && 'headers' in value && 'request' in value;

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
function refusalOf(end: unknown): Refusal {
  if (end instanceof RequestFailure && end.response) return refusalOf(end.response);
  if (end instanceof Error) return { status: 0, code: '', message: end.message, data: undefined };
  if (typeof end === 'object' && end !== null && isAnswer(end)) return refusalIn(end.data, end.status);
  return refusalIn(end);
}

/** Turns the ends of a call, an answer, nothing or a failure, into one value. */
export async function outcome<T>(call: Promise<ApiOutcome<T>>): Promise<Outcome<T>> {
  try {
    const answer = await call;
    if (answer && answer.status === 200) return { ok: true, data: answer.data };
    return { ok: false, rejected: false, ...refusalOf(answer) };
  } catch (failure) {
    return { ok: false, rejected: true, ...refusalOf(failure) };
  }
}
