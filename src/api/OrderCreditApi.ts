/*
 * Fetches the order credit, with the configuration turned to version 2 of the API first.
 */
import { ApiRequest } from './clients/ApiRequest';
import { toVersion2 } from './clients/backEnds';
import type { RequestConfig } from './types';

export const OrderCreditApi = {
  getOrderCredit: <T>(configuration: RequestConfig) => ApiRequest.get<T>(toVersion2(configuration), 'order/credit'),
};
