import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff, toVersion2 } from '@/api/clients/backEnds';
import { getFrom } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

interface Route {
  storeId: string;
  routeTypeId?: string | number;
}

export const OrderDeliveryEstimateApi = {
  getDeliveryEstimate: <T>(configuration: RequestConfig, { storeId, routeTypeId }: Route, isBFFEnabled?: boolean) => {
    if (isBFFEnabled) {
      return ApiRequest.get<T>(toBff(configuration, 'bff-call'), path`delivery-services?storeId=${storeId}`);
    }
    const ofStore = path`order/deliveryEstimate?storeId=${storeId}`;
    const ofRoute = routeTypeId ? path`&routeTypeId=${routeTypeId}` : '';
    return ApiRequest.get<T>(toVersion2(configuration), ofStore + ofRoute);
  },
};

export const OrderDeliveryDataApi = {
  getDeliveryData: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(toVersion2(configuration), path`order/delivery-data?storeId=${storeId}`),
};

export const OrderCreditApi = {
  getOrderCredit: <T>(configuration: RequestConfig) => ApiRequest.get<T>(toVersion2(configuration), 'order/credit'),
};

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

export const SplitOrderDecisionTableApi = { getSplitOrderDecisionTable: getFrom('splitDecisionList') };
