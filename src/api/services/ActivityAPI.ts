/*
 * Sends the perfect-store, game and points requests, all through `ApiRequest` and with the back
 * end the configuration already names. Store and game ids pass through `path`, which encodes them
 * as single segments, while fixed addresses are plain strings. Photo uploads and the points load
 * first adapt the configuration with `withPhoto` and `soon`.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { soon, withPhoto } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';
import { jsonToQueryString } from '@/utils/queryStrings';

type GameId = string | number;

/**
 * Takes the fixed part of the address and returns the request function: `readOf('firstposition')`
 * for store 12 asks for `perfectstore/firstposition/12` plus the query. The query string is
 * appended outside the `path` template, because inside it the question mark would be encoded as
 * part of the store id.
 */
const readOf =
  (part: string) =>
  <T>(storeId: string, query: object, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`perfectstore/${part}/${storeId}` + jsonToQueryString(query));

/**
 * Shared by upload and deletion, which differ only in method and in how the body is passed.
 */
const photos = 'perfectstore/executionTargetImageUpload';

export const ActivityAPI = {
  getFirstPosition: readOf('firstposition'),
  getMustHaveProduct: readOf('musthaveproducts'),
  getRacksAndCoolersData: readOf('racksandcoolers'),
  getStoreExecutionTarget: readOf('storeexecution'),

  submitExecutionData: (body: object, configuration: RequestConfig) =>
    ApiRequest.post(configuration, 'perfectstore/executionUpdateStatus', body),
  uploadStoreExecutionImage: <T>(body: object, configuration: RequestConfig) =>
    ApiRequest.post<T>(withPhoto(configuration), photos, body),
  // Takes request options, so what identifies the image has to sit under `data`, whereas the
  // upload takes the bare body.
  deleteStoreExecutionImage: <T>(options: { data: object }, configuration: RequestConfig) =>
    ApiRequest.del<T>(configuration, photos, options),
  storeExecutionUpdateNotification: (body: object, configuration: RequestConfig) =>
    ApiRequest.put(configuration, 'perfectstore/executionUpdateNotifyUser', body),
  updateStoreExecutionRedirectionFlag: (body: object, configuration: RequestConfig) =>
    ApiRequest.put(configuration, 'perfectstore/updateExecutionRedirectionFlag', body),

  getGamesListData: <T>(configuration: RequestConfig) => ApiRequest.get<T>(configuration, 'game'),
  getGameLeaderBoardData: <T>(id: GameId, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`games/leaderboard/${id}`),
  // The store comes from the configuration and only the score is in the body. Game 4 in store 100
  // posts to `games/score/4/100`; a null or undefined STOREID leaves the last segment empty
  // instead of sending the word "null" or "undefined".
  submitGameScore: ({ id, score }: { id: GameId; score: unknown }, configuration: RequestConfig) =>
    ApiRequest.post(configuration, path`games/score/${id}/${configuration.STOREID ?? ''}`, { score }),
  // The id selects the address; the body holds `quizPassed` alone.
  submitQuizPoint: <T>({ id, quizPassed }: { id: GameId; quizPassed: boolean }, configuration: RequestConfig) =>
    ApiRequest.post<T>(configuration, path`games/quiz/${id}`, { quizPassed }),
  getGameWOFSpinResult: <T>(id: GameId, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`games/spin/${id}`),
  getPoints: <T>(storeId: string, configuration: RequestConfig) =>
    ApiRequest.get<T>(soon(configuration), path`points/${storeId}`),
};
