import type { RequestConfig } from '@/api/types';
import { APITimeoutTime, PhotoTimeoutTime } from '@/config/environment';

import { ApiRequest } from './ApiRequest';

/** An operation that asks a fixed path. */
export const getFrom =
  (path: string) =>
  <T>(configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path);

/**
 * For what a screen loads before it opens, and what a press asks for beside its own call: it fails while the user still
 * waits. Given up by its caller alone, it would bring its error up to a minute later.
 */
export const soon = (configuration: RequestConfig): RequestConfig => ({
  ...configuration,
  timeout: configuration.timeout ?? APITimeoutTime,
});

/** Such an operation that asks a fixed path. */
export const getSoon =
  (path: string) =>
  <T>(configuration: RequestConfig) =>
    ApiRequest.get<T>(soon(configuration), path);

/** For a call that carries a photo: a slow line needs minutes for it. */
export const withPhoto = (configuration: RequestConfig): RequestConfig => ({
  ...configuration,
  timeout: configuration.timeout ?? PhotoTimeoutTime,
});

/** An operation that sends its first argument to a fixed path. */
export const postTo =
  (path: string) =>
  <T>(body: object, configuration: RequestConfig) =>
    ApiRequest.post<T>(configuration, path, body);

/** The same for a body that holds a photo. */
export const postPhotoTo =
  (path: string) =>
  <T>(body: object, configuration: RequestConfig) =>
    postTo(path)<T>(body, withPhoto(configuration));
