/*
 * Fetches the delivery data of one store from version 2 of the API; the store's id goes in the
 * query.
 */
import { ApiRequest } from './clients/ApiRequest';
import { toVersion2 } from './clients/backEnds';
import { path } from './clients/path';
import type { RequestConfig } from './types';

export const OrderDeliveryDataApi = {
  getDeliveryData: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(toVersion2(configuration), path`order/delivery-data?storeId=${storeId}`),
};
