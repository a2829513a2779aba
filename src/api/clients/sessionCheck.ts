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

const running = new Set<Promise<void>>();

async function check(...refusal: Parameters<SessionCheck>): Promise<void> {
  try {
    await setApiResponseRef.authenticationCheck(...refusal);
  } catch {
    // The check itself tells the user what went wrong.
  }
}

/** The call that got the answer goes on, whatever becomes of the check. */
export function startSessionCheck(...refusal: Parameters<SessionCheck>): void {
  const end = check(...refusal).finally(() => running.delete(end));
  running.add(end);
}

/** Resolves when the refusals so far have been dealt with, whatever came of it. */
export async function refusalsAnswered(): Promise<void> {
  await Promise.all(running);
}

type Token = RequestConfig['TOKEN'];

let replaced: { ended: Token; next: Promise<Token> } | undefined;

/**
 * For a token that may have ended while nobody was told so: calls with it wait for the one to use from now on, which is
 * the same when it still holds.
 */
export function replaceEnded(ended: Token, next: Promise<Token>): void {
  replaced = { ended, next };
}

/** Puts the next token in the place of one that has ended. Nothing to wait for with any other. */
export function withoutEndedToken(configuration: RequestConfig): Promise<void> | undefined {
  if (!replaced || !configuration.TOKEN || configuration.TOKEN !== replaced.ended) return undefined;
  return replaced.next.then(token => {
    configuration.TOKEN = token;
  });
}

type TokenRenewal = (refused: RequestConfig['TOKEN']) => Promise<RequestConfig['TOKEN']>;

let renewToken: TokenRenewal = async () => null;

/** Where the session registers how it replaces a token alone. */
export const renewTokensBy = (renewal: TokenRenewal): void => {
  renewToken = renewal;
};

/** For a service whose 401 says nothing about the session: the token that replaces the refused one, null without one. */
export const tokenAfter: TokenRenewal = refused => renewToken(refused);
