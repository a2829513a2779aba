/*
 * Fetches the public content afresh when a sign-in learns that the terms have changed, and hands
 * it over only if the request still counts once it arrives. openAccount turns a result into
 * 'termsFirst' and undefined into 'missing'.
 */
import { useEnv } from '@/config/build';
import { featureFlagViews, readSetting } from '@/config/flags/remoteFlags';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { getAllContentAction } from '@/state/global/loaders';
import type { ContentItem } from '@/state/global/types';
import type { AppThunk } from '@/state/types';

/** Resolves the public content with the documents as they are now, nothing when they can't be had. */
export const loadNewTerms = (): AppThunk<Promise<readonly ContentItem[] | undefined>> => async (dispatch, getState) => {
  const { currentLanguage, featureFlags } = getState().global;
  const { API_DEFAULT_LANGUAGE_CODE, COUNTRY_IDENTIFIER } = useEnv();
  const request = {
    skipToken: true,
    locale: currentLanguage || API_DEFAULT_LANGUAGE_CODE,
    refresh: true,
    version: readSetting(featureFlags, COUNTRY_IDENTIFIER, featureFlagViews.Config_ContentApiVersion),
  };
  const config = requestConfig(getState(), request);
  const content = await dispatch(getAllContentAction(request, config));
  // The config comes from the state before the load and is held against the state after it, which
  // can have changed meanwhile.
  return isStillWanted(config, getState(), 'signIn') ? content : undefined;
};
