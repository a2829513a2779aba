/*
 * Fetches feature flags through `GrowthBookRequest`, a client apart from `ApiRequest`.
 */
import { GrowthBookRequest } from './clients/GrowthBookRequest';
import type { RequestConfig } from './types';

export const GrowthBookFeaturesAPI = {
  getFeatureFlags: <T>(configuration: RequestConfig) => GrowthBookRequest<T>(configuration, 'api/features/'),
};
