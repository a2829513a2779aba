/*
 * Fetches feature flags from two independent sources: the app's own back end through `ApiRequest`,
 * with a typed list, and GrowthBook through its own client, where the caller names the type of the
 * answer.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { GrowthBookRequest } from '@/api/clients/GrowthBookRequest';
import type { RequestConfig } from '@/api/types';
import type { FeatureFlagList } from '@/config/flags/remoteFlags';

export const FeatureFlagAPI = {
  getFeatureFlag: (configuration: RequestConfig) =>
    ApiRequest.get<{ featureFlags: FeatureFlagList }>(configuration, 'featuresList'),
};

export const GrowthBookFeaturesAPI = {
  getFeatureFlags: <T>(configuration: RequestConfig) => GrowthBookRequest<T>(configuration, 'api/features/'),
};
