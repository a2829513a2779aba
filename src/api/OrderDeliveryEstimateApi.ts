/*
 * Fetches delivery estimates for a store from one of two back ends, chosen by `isBFFEnabled`.
 */
import { ApiRequest } from './clients/ApiRequest';
import { toBff, toVersion2 } from './clients/backEnds';
import { path } from './clients/path';
import type { RequestConfig } from './types';

interface Route {
  storeId: string;
  routeTypeId?: string | number;
}

export const OrderDeliveryEstimateApi = {
  getDeliveryEstimate: <T>(configuration: RequestConfig, { storeId, routeTypeId }: Route, isBFFEnabled?: boolean) => {
    // This way asks by store alone: `routeTypeId` is not sent.
    if (isBFFEnabled) {
      return ApiRequest.get<T>(toBff(configuration, 'bff-call'), path`delivery-services?storeId=${storeId}`);
    }
    const ofStore = path`order/deliveryEstimate?storeId=${storeId}`;
    // Store 7 with route type 3 ends in `?storeId=7&routeTypeId=3`; a missing route type, or 0,
    // adds nothing.
    const ofRoute = routeTypeId ? path`&routeTypeId=${routeTypeId}` : '';
    return ApiRequest.get<T>(toVersion2(configuration), ofStore + ofRoute);
  },
};
