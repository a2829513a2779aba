/*
 * Loads rewards, points, locations and vendors, and transfers points. Reads given a query go
 * through `queryFrom`; those for one store put its id in the address with `path`.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { getSoon, postTo, soon } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';
import { encodedQueryString } from '@/utils/queryStrings';

/**
 * Writes the question mark itself, because `encodedQueryString` returns the pairs without one:
 * `queryFrom('locations')` with `{ city: 7 }` asks for `locations?city=7`.
 */
const queryFrom =
  (place: string) =>
  <T>(query: object, configuration: RequestConfig) =>
    ApiRequest.get<T>(soon(configuration), `${place}?${encodedQueryString(query)}`);

export const RewardAPI = {
  getRewards: queryFrom('rewards'),
  getPoints: <T>(request: { storeId: string }, configuration: RequestConfig) =>
    ApiRequest.get<T>(soon(configuration), path`points/${request.storeId}`),
  transferPoints: postTo('points/transfer'),
  // Only `args` becomes the query. The inner `path` template encodes the store id alone, so the
  // finished query string is not encoded twice.
  getPointsBreakdown: <T>(request: { storeId: string; args: object }, configuration: RequestConfig) =>
    ApiRequest.get<T>(
      soon(configuration),
      `${path`activity/history/${request.storeId}`}?${encodedQueryString(request.args)}`,
    ),
  getAllVendorOptions: getSoon('vendorList'),
  getLocations: queryFrom('locations'),
  getLoyaltyRewards: queryFrom('rewards'),
  captureClick: queryFrom('capture/click/reward'),
};
