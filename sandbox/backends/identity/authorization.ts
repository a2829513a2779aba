import type { SandboxEnv } from '@sandbox/serving/backend';
import { secretText } from '@sandbox/world/session/identity';
import type { User } from '@sandbox/world/session/users';
import type { Context } from 'hono';

/** What the app asks for on the way to its tokens. */
interface AuthorizationRequest {
  clientId: string;
  redirectUri: string;
  codeChallenge: string;
  state: string;
}

/** Nothing for a request that no app of ours would make. */
export function authorizationRequest(context: Context<SandboxEnv>): AuthorizationRequest | undefined {
  const { featureFlags } = context.get('site').world;
  const {
    client_id: clientId = '',
    redirect_uri: redirectUri = '',
    code_challenge: codeChallenge,
    state = '',
    response_type: responseType,
    code_challenge_method: method,
  } = context.req.query();
  // A phone's build is registered with its own scheme; the browser build comes from here.
  const isWayBack =
    redirectUri === `${featureFlags['Config.OktaRedirectUri']}:/callback` ||
    (URL.canParse(redirectUri) && new URL(redirectUri).origin === new URL(context.req.url).origin);
  const isOurs = isWayBack && clientId === featureFlags['Config.OktaClientId'];
  if (!isOurs || responseType !== 'code' || method !== 'S256' || !codeChallenge) return undefined;
  return { clientId, redirectUri, codeChallenge, state };
}

const wayBack = ({ redirectUri, state }: AuthorizationRequest, outcome: Record<string, string>) =>
  `${redirectUri}?${new URLSearchParams({ ...outcome, state })}`;

/** Where the app gets a code for the user's tokens. */
export function grantedTo(context: Context<SandboxEnv>, request: AuthorizationRequest, user: User): string {
  const code = secretText();
  context.get('site').world.identity.grants.set(code, { ...request, user });
  return wayBack(request, { code });
}

export const refused = (request: AuthorizationRequest) => wayBack(request, { error: 'login_required' });
