import type { RequestConfig } from '@/api/types';

/** The same call to version 2 of the main API, where the build has one. */
export const toVersion2 = (configuration: RequestConfig): RequestConfig => ({
  ...configuration,
  API_URL: configuration.API_URL_V2 || configuration.API_URL,
});

/** The same call to the aggregation back end, with the headers that this kind of call has there. */
export const toBff = (
  configuration: RequestConfig,
  callType: 'bff-call' | 'products-b2b-bff' | 'bff-with-accessToken',
): RequestConfig => ({ ...configuration, API_URL: configuration.API_URL_BFF, [callType]: true });
