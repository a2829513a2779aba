import type { RequestConfig } from '@/api/types';
import { useEnv } from '@/config/build';
import { API_VERSION, Platform } from '@/config/environment';
import { featureFlagViews } from '@/config/flags/remoteFlags';
import { currentStoreId } from '@/state/currentStoreId';
import { accessToken } from '@/state/storage/accessToken';
import type { RootState } from '@/state/types';

import { queryFeatureFlag } from './queryFeatureFlag';
import { isUnasked } from './unasked';

/** What the params of any action may say about how its call is made. */
export interface CallOptions {
  /** "v2" asks the second version of the main API. */
  version?: string;
  /** The language of the answer. */
  locale?: string;
  /** Goes without the access token. */
  skipToken?: boolean;
  isProductBff?: boolean;
}

/** What one call has to know: the build's settings, and the user and the store as they are now. */
export function requestConfig(state: RootState, options: CallOptions = {}): RequestConfig {
  const env = useEnv();
  const storeId = currentStoreId(state);
  return {
    API_URL: options.version === API_VERSION.V2 ? env.API_URL_V2 : env.API_URL,
    API_KEY: env.API_KEY,
    API_SITE_ID: env.API_SITE_ID,
    API_DEFAULT_LANGUAGE_CODE: env.API_DEFAULT_LANGUAGE_CODE,
    PLATFORM: Platform.Mobile,
    API_URL_V1: env.API_URL,
    API_URL_V2: env.API_URL_V2,
    API_URL_BFF: env.API_URL_BFF,
    GROWTH_BOOK_HOST: env.GROWTH_BOOK_HOST,
    GROWTH_BOOK_CLIENT_KEY: env.GROWTH_BOOK_CLIENT_KEY,
    QPX_HOST: env.QPX_HOST,
    CUSTOMER_SUPPORT_APPLICATION_ID: env.CUSTOMER_SUPPORT_APPLICATION_ID,
    CUSTOMER_SUPPORT_URL: env.CUSTOMER_SUPPORT_URL,
    KVD_API_URL: queryFeatureFlag({
      state,
      featureFlag: featureFlagViews.Config_KVD_URL,
      countryIdentifier: env.COUNTRY_IDENTIFIER,
    }),
    isProductBff: options.isProductBff,
    TOKEN: options.skipToken ? '' : accessToken.get(),
    locale: options.locale || undefined,
    STOREID: storeId,
    sentFor: { signIn: state.user.signIn, storeId },
    isUnasked: isUnasked(),
  };
}
