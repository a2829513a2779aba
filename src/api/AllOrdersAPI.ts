import { jsonToQueryString } from '@/utils/queryStrings';

import { ApiRequest } from './ApiRequest';
import { toVersion2 } from './backEnds';
import type { RequestConfig } from './types';

export const AllOrdersAPI = {
  getOrder: <T>(query: object, configuration: RequestConfig) =>
    ApiRequest.get<T>(toVersion2(configuration), `order${jsonToQueryString(query)}`),
};
