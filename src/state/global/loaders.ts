import * as v from 'valibot';

import { type Outcome, outcome } from '@/api/outcome';
import { ContentAPI, TranslationAPI } from '@/api/services/content';
import { FeatureFlagAPI, GrowthBookFeaturesAPI } from '@/api/services/flags';
import { NotificationAPI } from '@/api/services/NotificationAPI';
import { anyList, anyRecord, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import type { FeatureFlagList } from '@/config/flags/remoteFlags';
import type { FaqAnswer } from '@/features/support/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { getGroupedNotificationData } from '@/state/notifications/notificationGroups';
import type { NotificationData } from '@/state/notifications/types';
import type { AppThunk } from '@/state/types';
import { isRecord } from '@/utils/isRecord';
import { hasDataStale } from '@/utils/staleness';

import {
  apiLoadingStart,
  apiLoadingStop,
  contentFailed,
  contentLoaded,
  contentRefused,
  experimentsFailed,
  experimentsLoaded,
  featureFlagServiceDown,
  featureFlagsLoaded,
  featureFlagsRefused,
  notificationsLoaded,
  storeContentFailed,
  storeContentLoaded,
  storeContentRefused,
  translationFailed,
  translationLoaded,
  translationRefused,
} from './actions';
import { entriesIn, textsByLanguage } from './contentEntries';
import {
  type ContentItem,
  contentShape,
  type ExperimentFeatures,
  type GlobalState,
  type LocaleRequest,
  type LocalizedCollection,
  type SentContent,
  type StoreContentRequest,
  type TranslationTable,
  translationShape,
} from './types';

/** Whether a load has to ask the back end for the language. */
const shouldFetchTranslation = ({ locales }: GlobalState, collection: LocalizedCollection, request: LocaleRequest) =>
  (request.refresh ?? true) || !request.locale || !locales[collection].includes(request.locale);

/**
 * Whether the back end answered that there is nothing, so that what is stored has to go. While a language is being
 * added that would blank all the others, so there it counts like a call that failed.
 */
const isRefused = (answer: Outcome<unknown>, { refresh }: LocaleRequest) =>
  !answer.ok && !answer.rejected && refresh !== false;

interface TranslationRequest extends LocaleRequest {
  /** As the remote configuration has it. */
  numMinutesToStale?: string | number | boolean;
  /** Loads even what is still fresh. */
  forceChange?: boolean;
}

const textsIn = (table: TranslationTable): TranslationTable =>
  Object.fromEntries(
    Object.entries(table)
      .filter(([, texts]) => isRecord(texts))
      .map(([key, texts]) => [key, textsByLanguage(texts)]),
  );

/** Resolves false when the load fails, true also when none was needed. */
export const getTranslationAction =
  (params: TranslationRequest, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { global } = getState();
    const { numMinutesToStale = 1, forceChange } = params;
    const isStale = hasDataStale(
      { numMinutesToStale: Number(numMinutesToStale), forceChange },
      global.translationLastFetched,
    );
    if (!isStale || !shouldFetchTranslation(global, 'translation', params)) return true;

    const answer = await outcome(
      TranslationAPI.getTranslations<TranslationTable>({ ...config, timeout: AppLaunchAPITimeoutTime }),
      translationShape,
    );
    if (answer.ok) dispatch(translationLoaded(textsIn(answer.data), params));
    else dispatch(isRefused(answer, params) ? translationRefused() : translationFailed());
    return answer.ok;
  };

interface ContentAnswer {
  data?: SentContent[] | null;
}

/** Resolves the loaded list, the stored one when it has the language, and nothing when the load fails. */
export const getAllContentAction =
  (params: LocaleRequest, config: RequestConfig): AppThunk<Promise<readonly ContentItem[] | undefined>> =>
  async (dispatch, getState) => {
    const { global } = getState();
    if (!shouldFetchTranslation(global, 'contentData', params)) return global.contentData;

    const answer = await outcome(
      ContentAPI.getAllContent<ContentAnswer>({ ...config, TOKEN: null, timeout: AppLaunchAPITimeoutTime }),
      contentShape,
    );
    if (!answer.ok) {
      dispatch(isRefused(answer, params) ? contentRefused() : contentFailed());
      return undefined;
    }
    const list = entriesIn(answer.data.data);
    dispatch(contentLoaded(list, params));
    return list;
  };

/** The same for the current store's content. */
export const getAllContentActionWithToken =
  (params: StoreContentRequest, config: RequestConfig): AppThunk<Promise<readonly ContentItem[] | undefined>> =>
  async (dispatch, getState) => {
    const { global } = getState();
    if (!shouldFetchTranslation(global, 'contentDataWithToken', params)) return global.contentDataWithToken;

    const answer = await outcome(ContentAPI.getAllContentWithStorID<ContentAnswer>(config, params.tags), contentShape);
    if (!isStillWanted(config, getState())) return undefined;
    if (!answer.ok) {
      dispatch(isRefused(answer, params) ? storeContentRefused() : storeContentFailed());
      return undefined;
    }
    const list = entriesIn(answer.data.data);
    dispatch(storeContentLoaded(list, params));
    return list;
  };

const faqShape = recordOf({
  data: v.nullish(listOf({ tags: v.nullish(anyList), section: v.nullish(listOf({ faqs: v.nullish(listOf()) })) })),
});

/** Resolves the questions and answers as they came, null when the back end has none, false when the call fails. */
export const getContentFaq =
  ({ tags }: { tags: string }, config: RequestConfig): AppThunk<Promise<FaqAnswer | null | false>> =>
  async dispatch => {
    dispatch(apiLoadingStart());
    const answer = await outcome(ContentAPI.getContentFaqDetail<FaqAnswer>({ ...config, TOKEN: null }, tags), faqShape);
    dispatch(apiLoadingStop());
    if (answer.ok) return answer.data;
    return answer.rejected ? false : null;
  };

const featureFlagsShape = recordOf({ featureFlags: anyList });

/** Resolves the list, null without one. */
export const getFeatureFlagAction =
  (_params: unknown, config: RequestConfig): AppThunk<Promise<FeatureFlagList | null>> =>
  async dispatch => {
    dispatch(featureFlagServiceDown(false));
    const answer = await outcome(
      FeatureFlagAPI.getFeatureFlag({ ...config, timeout: AppLaunchAPITimeoutTime }),
      featureFlagsShape,
    );
    if (!answer.ok) {
      dispatch(answer.rejected ? featureFlagServiceDown(true) : featureFlagsRefused());
      return null;
    }
    const featureFlags = answer.data.featureFlags.filter(isRecord);
    dispatch(featureFlagsLoaded(featureFlags));
    return featureFlags;
  };

interface ExperimentAnswer {
  features?: ExperimentFeatures;
}

const experimentsShape = recordOf({ features: v.nullish(anyRecord) });

/** Resolves the answer, nothing when the load fails. */
export const getGrowthBookFeatureFlags =
  (_params: unknown, config: RequestConfig): AppThunk<Promise<ExperimentAnswer | undefined>> =>
  async dispatch => {
    const answer = await outcome(GrowthBookFeaturesAPI.getFeatureFlags<ExperimentAnswer>(config), experimentsShape);
    dispatch(answer.ok ? experimentsLoaded(answer.data.features ?? {}) : experimentsFailed());
    return answer.ok ? answer.data : undefined;
  };

type NotificationSwitches = Parameters<typeof NotificationAPI.getNotificationList>[0];

const notificationsShape = recordOf({ notification: v.nullish(listOf()) });

/** Resolves whether all of the current store's notifications are in the store; a failure leaves those that are there. */
export const getAllNotificationAction =
  (params: NotificationSwitches, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await outcome(
      NotificationAPI.getNotificationList<{ notification?: NotificationData[] | null }>(params, config),
      notificationsShape,
    );
    if (!isStillWanted(config, getState())) return false;
    // No service has any for this market.
    if (!answer.ok) return answer.data === '';
    dispatch(notificationsLoaded(getGroupedNotificationData(answer.data.notification)));
    return true;
  };

type ReadRequest = Parameters<typeof NotificationAPI.setNotificationStatus>[0];

/** Resolves what the back end says about it, false when the call fails. */
export const changeNotificationStatus =
  (params: ReadRequest, config: RequestConfig): AppThunk<Promise<{ data: ReadAnswer } | false>> =>
  async () => {
    const answer = await outcome(NotificationAPI.setNotificationStatus<ReadAnswer>(params, config), anyRecord);
    return answer.ok && answer;
  };

interface ReadAnswer {
  success?: boolean;
  status?: boolean;
}
