/*
 * Fetches one order of the sales history from version 2 of the API, with the id as part of the
 * path.
 */
import { ApiRequest } from './clients/ApiRequest';
import { toVersion2 } from './clients/backEnds';
import { path } from './clients/path';
import type { RequestConfig } from './types';

export const SalesHistoryOrdersDetails = {
  getSalesHistoryOrdersDetails: <T>(request: { id: string | number }, configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(configuration), path`salesHistory/${request.id}`),
};
