/*
 * Asks version 2 of the API how many points an order would earn, from its two totals and its
 * products. A total may be null, and `path` decides how that and the list are written.
 */
import { ApiRequest } from './clients/ApiRequest';
import { toVersion2 } from './clients/backEnds';
import { path } from './clients/path';
import type { RequestConfig } from './types';

export const OrderEstimatedPointsApi = {
  getEstimatedPoints: <T>(
    configuration: RequestConfig,
    internalTotalPrice: number | null,
    externalTotalPrice: number | null,
    productIds: readonly (string | number)[] = [],
  ) =>
    ApiRequest.get<T>(
      toVersion2(configuration),
      path`order/rewardsEstimatedPoints?internalTotalPrice=${internalTotalPrice}&externalTotalPrice=${externalTotalPrice}&productIds=${productIds}`,
    ),
};
