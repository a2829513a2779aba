/*
 * Fetches the remote feature flags from `featuresList`; the answer is typed here, so callers name
 * no type.
 */
import type { FeatureFlagList } from '@/config/flags/remoteFlags';

import { ApiRequest } from './clients/ApiRequest';
import type { RequestConfig } from './types';

export const FeatureFlagAPI = {
  getFeatureFlag: (configuration: RequestConfig) =>
    ApiRequest.get<{ featureFlags: FeatureFlagList }>(configuration, 'featuresList'),
};
