/*
 * Gathers what has to be known before an order is placed: delivery estimate and data, credit,
 * expected points and the split decisions. Apart from the split decisions, which `getSoon` binds,
 * each request passes its configuration through `soon` and then picks a back end. That is version
 * 2, except for a delivery estimate with the BFF enabled.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff, toVersion2 } from '@/api/clients/backEnds';
import { getSoon, soon } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

// The ways to an order and a reward wait for all of these.

interface Route {
  storeId: string;
  routeTypeId?: string | number;
}

export const OrderDeliveryEstimateApi = {
  // The BFF is asked by store alone, so `routeTypeId` has no effect there. For store 12 and route
  // 3, version 2 gets `storeId=12&routeTypeId=3`, the BFF just `storeId=12`.
  getDeliveryEstimate: <T>(configuration: RequestConfig, { storeId, routeTypeId }: Route, isBFFEnabled?: boolean) => {
    if (isBFFEnabled) {
      return ApiRequest.get<T>(toBff(soon(configuration), 'bff-call'), path`delivery-services?storeId=${storeId}`);
    }
    const ofStore = path`order/deliveryEstimate?storeId=${storeId}`;
    // A missing, zero or empty route leaves the parameter out altogether.
    const ofRoute = routeTypeId ? path`&routeTypeId=${routeTypeId}` : '';
    return ApiRequest.get<T>(toVersion2(soon(configuration)), ofStore + ofRoute);
  },
};

export const OrderDeliveryDataApi = {
  getDeliveryData: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(toVersion2(soon(configuration)), path`order/delivery-data?storeId=${storeId}`),
};

export const OrderCreditApi = {
  getOrderCredit: <T>(configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(soon(configuration)), 'order/credit'),
};

export const OrderEstimatedPointsApi = {
  // All three values are always in the query. Products 7 and 9 are sent as `productIds=7,9`, no
  // products as an empty value, and a null price as the text "null".
  getEstimatedPoints: <T>(
    configuration: RequestConfig,
    internalTotalPrice: number | null,
    externalTotalPrice: number | null,
    productIds: readonly (string | number)[] = [],
  ) =>
    ApiRequest.get<T>(
      toVersion2(soon(configuration)),
      path`order/rewardsEstimatedPoints?internalTotalPrice=${internalTotalPrice}&externalTotalPrice=${externalTotalPrice}&productIds=${productIds}`,
    ),
};

export const SplitOrderDecisionTableApi = { getSplitOrderDecisionTable: getSoon('splitDecisionList') };
