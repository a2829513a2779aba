import { outcome } from '@/api/outcome';
import { anyRecord } from '@/api/shapes';
import type { ApiOutcome } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';

interface AuthBody {
  success?: boolean;
  /** How far a request got, such as "RECOVERY". */
  status?: string;
  /** A business code. */
  errorCode?: string | number;
  msg?: string;
}

interface AuthAnswer<Body> {
  isOk: boolean;
  /** No answer came, or none that says anything about the entry, as when the session has run out. */
  hasFailed: boolean;
  /** The back end says that it did what it was asked for, whatever the status. */
  isAccepted: boolean;
  /** The business code, '' without one. */
  code: string;
  body: AuthBody & Partial<Body>;
}

const isBody = <Body extends object>(data: unknown): data is Partial<Body> => typeof data === 'object' && data !== null;

/** For calls about users and their codes: there a refusal says as much in its body as a success. */
export async function authAnswer<Body extends object>(call: Promise<ApiOutcome<unknown>>): Promise<AuthAnswer<Body>> {
  const end = await outcome(call, anyRecord);
  const body: AuthBody & Partial<Body> = isBody<AuthBody & Body>(end.data) ? end.data : {};
  const code = String(body.errorCode ?? '');
  const isExpired = code === responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118;
  const hasFailed = !end.ok && (end.rejected || end.status === 0 || isExpired);
  return {
    isOk: end.ok,
    hasFailed,
    isAccepted: !hasFailed && Boolean(body.success),
    code,
    body,
  };
}

/** What flows that show a message of their own for each business code get. */
export interface CodedResult {
  success: boolean;
  errorCode: string;
}

export const codedResult = (success: boolean, code: string): CodedResult => ({
  success,
  errorCode: success ? '' : code,
});
