import type { SandboxEnv } from '@sandbox/serving/backend';
import { refuse } from '@sandbox/serving/refuse';
import type { Site } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import type { User } from '@sandbox/world/session/users';
import { ownStore } from '@sandbox/world/session/users';
import type { MiddlewareHandler } from 'hono';

import { getAppRegion } from '@/config/byMarket/appRegion';
import { responseStatus } from '@/config/codes/responseStatus';
import type { Store } from '@/features/session/types';

import { userWithToken } from './accessTokens';

/** What a browser may send to the back ends beside its own headers. */
export const allowedHeaders = [
  'content-type',
  'x-api-key',
  'siteId',
  'storeId',
  'country-name',
  'locale',
  'okta-accesstoken',
  'authorization',
  'platform',
  'requestTraceId',
  'country',
];

const tokenHeaders = ['okta-accesstoken', 'authorization'] as const;
type TokenHeader = (typeof tokenHeaders)[number];

type SignedInEnv = { Variables: SandboxEnv['Variables'] & { user: User } };
type StoreEnv = { Variables: SandboxEnv['Variables'] & { store: Store } };

/** What the market's build has to say in these headers. */
function expectedHeaders({ market }: Site) {
  const { API_KEY, API_SITE_ID } = settingsFor(market, '');
  return { 'x-api-key': API_KEY, siteId: API_SITE_ID, platform: 'mobile', country: getAppRegion(API_SITE_ID) };
}

/**
 * Refuses a request that lacks one of these headers, or has another market's. A token header may be empty: not every
 * call needs someone who is signed in.
 */
export const credentials =
  (...names: (TokenHeader | keyof ReturnType<typeof expectedHeaders>)[]): MiddlewareHandler<SandboxEnv> =>
  async (context, next) => {
    const expected: Readonly<Record<string, string>> = expectedHeaders(context.get('site'));
    for (const name of names) {
      const value = context.req.header(name);
      if (value === undefined || (name in expected && value !== expected[name])) {
        const status = name in expected ? 403 : 401;
        return context.json({ message: `The header "${name}" is missing or wrong.` }, status);
      }
    }
    const [shown = ''] = tokenHeaders.flatMap(name => context.req.header(name) ?? []);
    context.set('token', shown.replace(/^Bearer ?/, ''));
    await next();
  };

/** Refuses a token that is unknown or has expired. Who shows none goes on as nobody. */
export const validToken: MiddlewareHandler<SandboxEnv> = async (context, next) => {
  const token = context.get('token');
  const user = token ? userWithToken(context.get('site').world.identity, token) : undefined;
  if (token && !user) return refuse(context, responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118, 401);
  await next();
};

/** Refuses who is not signed in, and tells the endpoint who it is. */
export const signedIn: MiddlewareHandler<SignedInEnv> = async (context, next) => {
  const user = userWithToken(context.get('site').world.identity, context.get('token'));
  if (!user) return refuse(context, responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118, 401);
  context.set('user', user);
  await next();
};

/** Refuses who is not signed in or asks for another's store, and tells the endpoint which store the call is for. */
export const forStore: MiddlewareHandler<StoreEnv> = async (context, next) => {
  const user = userWithToken(context.get('site').world.identity, context.get('token'));
  if (!user) return refuse(context, responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118, 401);
  const named = context.req.query('storeId') ?? context.req.header('storeId');
  const store = ownStore(user, named);
  if (!store) return context.json({ message: 'This store is not one of the user.' }, 404);
  context.set('store', store);
  await next();
};
