/*
 * Reads a store's targets and joins one of its campaigns. Joining needs no body, since the address
 * says it all: store 5 and target 8 post to `targets/5/8`.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

interface Campaign {
  storeId: string | number;
  targetId: string | number;
}

export const TargetAPI = {
  getTargets: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(configuration, path`targets/${storeId}?plainText=true`),
  setJoinCampaign: <T>(configuration: RequestConfig, { storeId, targetId }: Campaign) =>
    ApiRequest.post<T>(configuration, path`targets/${storeId}/${targetId}`),
};
