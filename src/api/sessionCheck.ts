import type { ApiResponse } from './types';

type SessionCheck = (answer: ApiResponse) => unknown;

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
export async function startSessionCheck(answer: ApiResponse): Promise<void> {
  try {
    await setApiResponseRef.authenticationCheck(answer);
  } catch {
    // The check itself tells the user what went wrong.
  }
}
