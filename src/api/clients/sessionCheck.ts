import type { ApiResponse, RequestConfig } from '@/api/types';

/** Hears also which access token was refused: by the time of the answer the session can have a newer one. */
type SessionCheck = (answer: ApiResponse, token: RequestConfig['TOKEN']) => unknown;

/** What the HTTP clients call when an answer says that the session has ended. */
export const setApiResponseRef: { authenticationCheck: SessionCheck } = { authenticationCheck: () => {} };

/** Where the session registers its check; the last one holds. */
export const getApiResponseRef = {
  authenticationCheck: (check: SessionCheck): SessionCheck => {
    setApiResponseRef.authenticationCheck = check;
    return check;
  },
};

/** Not to be awaited: the call that got the answer goes on, whatever becomes of the check. */
export async function startSessionCheck(...refusal: Parameters<SessionCheck>): Promise<void> {
  try {
    await setApiResponseRef.authenticationCheck(...refusal);
  } catch {
    // The check itself tells the user what went wrong.
  }
}
