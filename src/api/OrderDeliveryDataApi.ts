import { ApiRequest } from './ApiRequest';
import { toVersion2 } from './backEnds';
import { path } from './path';
import type { RequestConfig } from './types';

export const OrderDeliveryDataApi = {
  getDeliveryData: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(toVersion2(configuration), path`order/delivery-data?storeId=${storeId}`),
};
