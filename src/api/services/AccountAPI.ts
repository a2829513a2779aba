/*
 * Builds the requests for account data, credit data, photos, feedback and the welcome survey.
 * Loading the account, updating it and loading credit data each write another back end's settings
 * into the caller's configuration before sending, so the object keeps that target afterwards. The
 * survey answers go out with the configuration as it came.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff, toVersion2 } from '@/api/clients/backEnds';
import { getFrom, postPhotoTo, postTo, soon } from '@/api/clients/endpoints';
import type { RequestConfig } from '@/api/types';
import { jsonToQueryString } from '@/utils/queryStrings';

// These operations change the configuration itself: what a loader sends next with it goes the same way.
export const AccountAPI = {
  getAccount: <T>(query: object, configuration: RequestConfig) => {
    // The empty STOREID is the last source so that it wins over the settings before it; the
    // account request then has no store header, and neither has a later one sent with this object.
    Object.assign(configuration, toVersion2(configuration), { STOREID: '' });
    return ApiRequest.get<T>(configuration, `account${jsonToQueryString(query)}`);
  },
  updateAccount: <T>(body: object, configuration: RequestConfig) => {
    Object.assign(configuration, toVersion2(configuration));
    return ApiRequest.put<T>(configuration, 'account', body);
  },
  userImageUploadDetails: postPhotoTo('account/customerImage'),
  sendUserFeedback: postTo('sendFeedbackForm'),
  getWelcomeSurvey: getFrom('survey'),
  // Only the inner `answer` becomes the body; its wrapper is not sent.
  sendWelcomeSurveyResponses: <T>({ answer }: { answer: object }, configuration: RequestConfig) =>
    ApiRequest.post<T>(configuration, 'survey', answer),
  getCreditManagementData: <T>(query: object, configuration: RequestConfig) => {
    // Has to run before `soon`, which is handed the already redirected configuration.
    Object.assign(configuration, toBff(configuration, 'bff-call'));
    return ApiRequest.get<T>(soon(configuration), `credit-management${jsonToQueryString(query)}`);
  },
};
