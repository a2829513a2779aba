import { randomBytes } from 'node:crypto';

import type { User } from './users';

/** Someone who is signed in, for as long as the refresh token is not taken back. */
export interface Session {
  id: string;
  user: User;
  refreshToken: string;
}

/** What the app asked for when it was given a code. Only who asked can turn the code into tokens. */
interface Grant {
  user: User;
  clientId: string;
  redirectUri: string;
  codeChallenge: string;
}

/** What the identity provider knows beside the users. Tests and the bench change the settings. */
export interface Identity {
  settings: {
    /** Seconds that an access token holds. */
    tokenLifetime: number;
    /** The app's tokens can't be taken back. */
    clearingFails: boolean;
  };
  /** Signs the tokens, so those of an earlier run count for nothing. */
  key: Buffer;
  /** Who has given the right password and gets in once with this token. */
  sessionTokens: Map<string, User>;
  grants: Map<string, Grant>;
  sessions: Session[];
}

export const createIdentity = (): Identity => ({
  settings: { tokenLifetime: 3600, clearingFails: false },
  key: randomBytes(32),
  sessionTokens: new Map(),
  grants: new Map(),
  sessions: [],
});

/** A text that nobody can guess. */
export const secretText = () => randomBytes(24).toString('base64url');
