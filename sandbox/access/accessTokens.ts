import { createHmac, randomUUID } from 'node:crypto';
import { type Identity, type Session, secretText } from '@sandbox/world/session/identity';
import type { User } from '@sandbox/world/session/users';

interface Claims {
  iss: string;
  sub: string;
  /** The session that the token belongs to. */
  sid: string;
  /** Seconds since 1970. */
  exp: number;
}

const encoded = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

const signature = (text: string, key: Buffer) => createHmac('sha256', key).update(text).digest('base64url');

/** A JSON web token. */
export function signed(claims: object, key: Buffer): string {
  const text = `${encoded({ alg: 'HS256', typ: 'JWT' })}.${encoded(claims)}`;
  return `${text}.${signature(text, key)}`;
}

/** Signs the user in. */
export function startSession({ sessions }: Identity, user: User): Session {
  const session = { id: randomUUID(), user, refreshToken: secretText() };
  sessions.push(session);
  return session;
}

/** What the app shows to the back ends. */
export function accessToken({ key, settings }: Identity, { id, user }: Session, issuer: string): string {
  const claims: Claims = {
    iss: issuer,
    sub: user.customer.id,
    sid: id,
    exp: Date.now() / 1000 + settings.tokenLifetime,
  };
  return signed(claims, key);
}

/** As when the hour passes: who has a refresh token gets another one. */
export function endAccessTokens({ sessions }: Identity): void {
  for (const session of sessions) session.id = randomUUID();
}

/** Whose access token it is; nothing when it is not one of ours, has expired or was taken back. */
export function userWithToken({ key, sessions }: Identity, token: string): User | undefined {
  const [header = '', payload = '', seal] = token.split('.');
  if (seal !== signature(`${header}.${payload}`, key)) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  if (claims.exp <= Date.now() / 1000) return undefined;
  return sessions.find(({ id }) => id === claims.sid)?.user;
}
