import type { RequestConfig } from '@/api/types';

import { ApiRequest } from './ApiRequest';

/** An operation that asks a fixed path. */
export const getFrom =
  (path: string) =>
  <T>(configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path);

/** An operation that sends its first argument to a fixed path. */
export const postTo =
  (path: string) =>
  <T>(body: object, configuration: RequestConfig) =>
    ApiRequest.post<T>(configuration, path, body);
