import {
  AuthRequest,
  type AuthRequestConfig,
  type AuthSessionResult,
  type DiscoveryDocument,
  exchangeCodeAsync,
  fetchUserInfoAsync,
  Prompt,
  refreshAsync,
  TokenError,
  type TokenResponse,
} from 'expo-auth-session';
// Every start asks for the provider's addresses; the rest of the package waits for a sign-in.
import { fetchDiscoveryAsync } from 'expo-auth-session/build/Discovery';

import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { secrets } from '@/platform/secrets';
import { inTurn } from '@/platform/window';
import { inTime } from '@/utils/inTime';

import type { Oidc, OidcConfiguration, ProviderAnswer, TokenRecord } from './types';
import { follow, returnAddress } from './wayBack';

interface Provider {
  configuration: OidcConfiguration;
  endpoints: DiscoveryDocument;
}

interface UserClaims {
  preferred_username?: string;
  given_name?: string;
  family_name?: string;
}

let provider: Provider | undefined;

/** Milliseconds that a sign-out waits for the provider. */
const patience = 5000;

/** A start can need the provider: a silent one must not hold it up longer than the other back ends may. */
const answered = <Answer>(answer: Promise<Answer>) => inTime(answer, AppLaunchAPITimeoutTime);

/** The password sign-in belongs to the whole organisation, whose authorization servers live below "/oauth2". */
const passwordAddress = ({ discoveryUri }: OidcConfiguration) =>
  `${discoveryUri.replace(/\/oauth2(\/.*)?$/, '')}/api/v1/authn`;

const unreachable = { ok: false, isUnreachable: true } as const;

/** Failures that are the provider's own, or its wish to be asked later. */
const isBusy = (status: number) => status >= 500 || status === 408 || status === 429;

/** Rejects unless the provider says what it thinks of the password. */
async function checkPassword(configuration: OidcConfiguration, credentials: { username: string; password: string }) {
  const answer = await fetch(passwordAddress(configuration), {
    method: 'POST',
    headers: { accept: 'application/json', 'content-type': 'application/json' },
    credentials: 'omit',
    body: JSON.stringify(credentials),
  });
  if (isBusy(answer.status)) throw new Error(`The provider answered ${answer.status}`);
  const body: { status?: string; sessionToken?: string; errorSummary?: string } = await answer.json();
  if (answer.ok && !body.sessionToken && !body.status) throw new Error('The provider answered without a verdict');
  return body;
}

const authorization = ({ configuration }: Provider, options: Pick<AuthRequestConfig, 'prompt' | 'extraParams'>) =>
  new AuthRequest({
    ...options,
    clientId: configuration.clientId,
    redirectUri: returnAddress(configuration.redirectUri),
    scopes: [...configuration.scopes],
  });

/** Nothing when the provider granted nothing. */
async function tokensFor({ configuration, endpoints }: Provider, request: AuthRequest, result: AuthSessionResult) {
  if (result.type !== 'success' || !result.params.code) return undefined;
  const exchange = exchangeCodeAsync(
    {
      clientId: configuration.clientId,
      redirectUri: request.redirectUri,
      code: result.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    endpoints,
  );
  const tokens = await answered(exchange);
  // A failing server's answer passes for tokens without any.
  return tokens.accessToken ? tokens : undefined;
}

/** The end of an access token's life, in which it is better replaced. One that lives shortly has half of its life. */
const lastMinutes = 5 * 60_000;

/** Since when the last access token is in them. That of an earlier run is known by its end alone. */
let endingSince: number | undefined;

/** How often the device's tokens have changed in this run. */
let changes = 0;

/** A device that can't keep the session has one for this run: the app holds the access token. */
async function keep({ accessToken, refreshToken, expiresIn }: TokenResponse): Promise<TokenRecord> {
  changes += 1;
  const lifetime = (expiresIn ?? Number.POSITIVE_INFINITY) * 1000;
  // By the device's own clock, which can be hours off the provider's.
  const expiry = Date.now() + lifetime;
  endingSince = expiry - Math.min(lastMinutes, lifetime / 2);
  await Promise.allSettled([
    secrets.write('oidc.expiry', String(expiry)),
    refreshToken ? secrets.write('oidc.refreshToken', refreshToken) : secrets.remove('oidc.refreshToken'),
  ]);
  return { access_token: accessToken };
}

/** For who was signed in already. If somebody has signed in or out since, that holds, and the tokens go back. */
async function keepRenewed(tokens: TokenResponse, changesBefore: number): Promise<ProviderAnswer> {
  if (changes === changesBefore) return { ok: true, tokens: await keep(tokens) };
  await revoke(tokens.refreshToken);
  return unreachable;
}

/** Resolves whether the provider has taken the session back. Access tokens go with the refresh token. */
async function revoke(refreshToken?: string): Promise<boolean> {
  if (!refreshToken) return true;
  const address = provider?.endpoints.revocationEndpoint;
  if (!provider || !address) return false;
  try {
    // The library's own call takes every answer for a success.
    const form = {
      token: refreshToken,
      token_type_hint: 'refresh_token',
      client_id: provider.configuration.clientId,
    };
    const answer = await fetch(address, {
      method: 'POST',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams(form).toString(),
      signal: AbortSignal.timeout(patience),
    });
    return answer.ok;
  } catch {
    return false;
  }
}

export const oidc: Oidc = {
  async configure(configuration) {
    try {
      const isKnown = provider?.configuration.discoveryUri === configuration.discoveryUri;
      const endpoints =
        isKnown && provider ? provider.endpoints : await answered(fetchDiscoveryAsync(configuration.discoveryUri));
      if (!endpoints.authorizationEndpoint || !endpoints.tokenEndpoint) return false;
      provider = { configuration, endpoints };
      return true;
    } catch {
      return false;
    }
  },

  async isAuthenticated() {
    const { value: expiry } = await secrets.read('oidc.expiry');
    if (expiry) endingSince ??= Number(expiry) - lastMinutes;
    return Number(expiry) > Date.now();
  },

  async isEnding() {
    // A start has asked already, and each sign-in knows: hardly anybody waits for the device's store.
    if (endingSince === undefined) await oidc.isAuthenticated();
    return Date.now() >= (endingSince ?? 0);
  },

  async signIn({ isRenewal, ...credentials }) {
    if (!provider) return unreachable;
    const before = changes;
    try {
      const { sessionToken, status, errorSummary } = await answered(checkPassword(provider.configuration, credentials));
      if (!sessionToken) return { ok: false, status, errorSummary };
      const request = authorization(provider, { prompt: Prompt.None, extraParams: { sessionToken } });
      const address = await answered(follow(await request.makeAuthUrlAsync(provider.endpoints)));
      const result = request.parseReturnUrl(address);
      if (result.type === 'error' && result.params.error === 'access_denied') return { ok: false };
      const tokens = await tokensFor(provider, request, result);
      if (!tokens) return unreachable;
      return isRenewal ? keepRenewed(tokens, before) : { ok: true, tokens: await keep(tokens) };
    } catch {
      return unreachable;
    }
  },

  async signInWithBrowser({ idp } = {}) {
    if (!provider) return { ok: false, cancelled: false };
    const { endpoints } = provider;
    try {
      const request = authorization(provider, { prompt: Prompt.Login, extraParams: idp ? { idp } : {} });
      const result = await inTurn(() => request.promptAsync(endpoints, { preferEphemeralSession: true }));
      const tokens = await tokensFor(provider, request, result);
      if (!tokens) return { ok: false, cancelled: result.type !== 'success' && result.type !== 'error' };
      const user: UserClaims = await answered(fetchUserInfoAsync(tokens, provider.endpoints));
      if (!user.preferred_username) return { ok: false, cancelled: false };
      const { preferred_username: username, given_name: givenName, family_name: familyName } = user;
      return { ok: true, tokens: await keep(tokens), username, givenName, familyName };
    } catch {
      return { ok: false, cancelled: false };
    }
  },

  async refreshTokens() {
    const before = changes;
    const { kind, value: refreshToken } = await secrets.read('oidc.refreshToken');
    if (!provider || kind === 'unreadable') return unreachable;
    if (!refreshToken) return { ok: false };
    const { clientId } = provider.configuration;
    try {
      const tokens = await answered(refreshAsync({ clientId, refreshToken }, provider.endpoints));
      if (!tokens.accessToken) return unreachable;
      // A provider that doesn't replace the refresh token leaves it out.
      tokens.refreshToken ??= refreshToken;
      return keepRenewed(tokens, before);
    } catch (error) {
      if (!(error instanceof TokenError && error.code === 'invalid_grant')) return unreachable;
      // Whoever asks again each minute would hear the same.
      if (changes === before) await secrets.remove('oidc.refreshToken');
      return { ok: false };
    }
  },

  async clearTokens() {
    changes += 1;
    const { value: refreshToken } = await secrets.read('oidc.refreshToken');
    endingSince = undefined;
    await Promise.allSettled([secrets.remove('oidc.refreshToken'), secrets.remove('oidc.expiry')]);
    return revoke(refreshToken);
  },
};
