import type { Site } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import type { User } from '@sandbox/world/session/users';

import type { RequestConfig } from '@/api/types';

import { accessToken, startSession } from './accessTokens';

/** For tests: what the app's calls know after this user has signed in, the market's first one unless another is given. */
export function asUser(site: Site, address: string, user: User | undefined = site.world.users[0]): RequestConfig {
  if (!user) throw new Error(`${site.market} has no such user.`);
  const settings = settingsFor(site.market, address);
  const { identity } = site.world;
  const storeId = user.customer.contact[0]?.storeId ?? '';
  return {
    ...settings,
    API_URL_V1: settings.API_URL,
    API_DEFAULT_LANGUAGE_CODE: 'en',
    PLATFORM: 'mobile',
    KVD_API_URL: false,
    TOKEN: accessToken(identity, startSession(identity, user), address),
    STOREID: storeId,
    sentFor: { signIn: 1, storeId },
  };
}
