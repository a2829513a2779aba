/*
 * Fetches orders from version 2 of the API. The query's text is joined straight onto `order`, with
 * nothing put between.
 */
import { jsonToQueryString } from '@/utils/queryStrings';

import { ApiRequest } from './clients/ApiRequest';
import { toVersion2 } from './clients/backEnds';
import type { RequestConfig } from './types';

export const AllOrdersAPI = {
  getOrder: <T>(query: object, configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(configuration), `order${jsonToQueryString(query)}`),
};
