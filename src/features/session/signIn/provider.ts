import { useEnv } from '@/config/build';
import { featureFlagViews, readSetting } from '@/config/flags/remoteFlags';
import { oidc } from '@/platform/oidc';
import type { AppThunk, RootState } from '@/state/types';

type State = Pick<RootState, 'global'>;

/** A text of the remote configuration, '' where it is not set. */
const setting = ({ global }: State, remoteKey: string) =>
  readSetting(global.featureFlags, useEnv().COUNTRY_IDENTIFIER, remoteKey) ?? '';

/** What makes a phone number a user id. */
export const mobileSuffix = (state: State) => setting(state, featureFlagViews.Config_MobileSuffix);

/** As the back end knows who signs in with a phone number. */
export const userIdOf = (state: State, mobile: string) => mobile + mobileSuffix(state);

/** With what someone signs in: a phone number as it was typed, or a mail address. */
export type SignInName = { mobile: string; email?: undefined } | { email: string; mobile?: undefined };

export const userIdOfName = (state: State, { mobile, email }: SignInName) =>
  email === undefined ? userIdOf(state, mobile) : email;

/** As the identity provider knows the same user. */
export const usernameOf = (state: State, name: SignInName) =>
  setting(state, featureFlagViews.Config_OktaUserPrefix) + userIdOfName(state, name);

/** Names the other provider with which a user can sign in on the identity provider's page. */
export const googleProvider = (state: State) => setting(state, featureFlagViews.Config_OktaGoogleIdpForLogin);

/** The same for someone who has no user yet. */
export const googleProviderForRegistration = (state: State) =>
  setting(state, featureFlagViews.Config_OktaGoogleIdpForRegistration);

/**
 * Prepares for the market's identity provider, which takes a request the first time. Every sign-in needs it; one by
 * password sees to it by itself. Resolves false when it failed.
 */
export const handleOktaConfiguration = (): AppThunk<Promise<boolean>> => async (_dispatch, getState) => {
  const state = getState();
  const clientId = setting(state, featureFlagViews.Config_OktaClientId);
  const discoveryUri = setting(state, featureFlagViews.Config_OktaDiscoveryUri);
  const appAddress = setting(state, featureFlagViews.Config_OktaRedirectUri);
  if (!clientId || !discoveryUri) return false;
  return oidc.configure({
    clientId,
    discoveryUri,
    redirectUri: `${appAddress}:/callback`,
    endSessionRedirectUri: `${appAddress}:/logout`,
    scopes: ['openid', 'profile', 'offline_access'],
    requireHardwareBackedKeyStore: false,
  });
};
