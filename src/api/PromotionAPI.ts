/*
 * Fetches a store's promotion rules, and promotional content by its tag.
 */
import { ApiRequest } from './clients/ApiRequest';
import { path } from './clients/path';
import type { RequestConfig } from './types';

export const PromotionAPI = {
  getPromotion: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(configuration, path`promotion/rule?storeId=${storeId}`),
  // Only a missing tag falls back to `Promotions`; `??` keeps an empty one.
  getPromotionContent: <T>(tag: string | undefined, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`content?tags[]=${tag ?? 'Promotions'}`),
};
