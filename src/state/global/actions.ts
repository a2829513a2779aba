/*
 * Builds the plain actions that change the global state, and derives from them the union that
 * types whoever handles them. A load reports its outcome through a small group of actions: what
 * came, that the back end refused, or that the call failed. The outcomes stay apart because a
 * refusal may empty stored data that a failed call has to leave alone.
 */
import type { FeatureFlagList } from '@/config/flags/remoteFlags';
import type { NotificationGroup } from '@/state/notifications/types';
import type { LOGOUT_USER_SUCCESS, RESET_DATA, STORE_REPLACED } from '@/state/sharedActionTypes';

import {
  API_LOADING_START,
  API_LOADING_STOP,
  type CONFIG_ERROR,
  type CONFIG_SUCCESS,
  CONTENT_FAILURE,
  CONTENT_FAILURE_WITH_TOKEN,
  CONTENT_SUCCESS,
  CONTENT_SUCCESS_WITH_TOKEN,
  CONTENT_TIMEOUT_FAILURE,
  CONTENT_TIMEOUT_FAILURE_WITH_TOKEN,
  FEATURE_FLAG_API_DOWN,
  FEATURE_FLAG_LOADING_FAILED,
  FEATURE_FLAG_LOADING_SUCCESS,
  GROWTH_BOOK_API_ERROR,
  GROWTH_BOOK_API_SUCCESS,
  IS_INTERNET_CONNECTED,
  IS_STORE_CHANGED,
  LOCATION_ADDRESS,
  LOCATION_COORDS,
  LOCATION_STATUS,
  NOTIFICATION_SUCCESS,
  type ON_ERROR_RECEIVED,
  PROMOTIONS_FILTERED_SUCCESS,
  SET_CURRENT_LANGUAGE,
  SHOW_HIDE_PRODUCT_LIST,
  TRANS_CONTENT_TIMEOUT_RESET,
  TRANS_TIMEOUT_FAILURE,
  TRANSLATION_FAILURE,
  TRANSLATION_SUCCESS,
} from './actionTypes';
import type {
  ContentItem,
  ExperimentFeatures,
  GlobalState,
  LanguageEntry,
  LocaleRequest,
  StoreChanged,
  StoreContentRequest,
  TranslationTable,
} from './types';

/**
 * Neither this action nor its stop says which call it belongs to, so a handler cannot tell
 * overlapping calls apart.
 */
export const apiLoadingStart = () => ({ type: API_LOADING_START });
export const apiLoadingStop = () => ({ type: API_LOADING_STOP });
export const setInternetConnectedAction = (connected: boolean) => ({ type: IS_INTERNET_CONNECTED, payload: connected });
export const setCurrentLanguageAction = (language?: LanguageEntry) => ({
  type: SET_CURRENT_LANGUAGE,
  payload: language,
});
export const ToggleProductList = (shown: boolean) => ({ type: SHOW_HIDE_PRODUCT_LIST, payload: shown });
/**
 * `NonNullable` keeps null and undefined out: this action can replace the promotions, but not
 * clear them.
 */
export const setAllPromotionsAction = (content: NonNullable<GlobalState['promotionsContent']>) => ({
  type: PROMOTIONS_FILTERED_SUCCESS,
  payload: content,
});
export const setLocationPermissionStatus = (status: unknown) => ({ type: LOCATION_STATUS, payload: status });
export const setLocationAddress = (address: string) => ({ type: LOCATION_ADDRESS, payload: address });
export const setLocationCoords = (coords: GlobalState['locationCoords']) => ({
  type: LOCATION_COORDS,
  payload: coords,
});
/**
 * The payload is a fixed false, the opposite of the true that `translationFailed` and
 * `contentFailed` carry.
 */
export const resetTranslationAndContentTimeoutAction = () => ({ type: TRANS_CONTENT_TIMEOUT_RESET, payload: false });
/**
 * Unwraps `data`. It is partial, so whoever reads the payload has to cope with absent fields.
 */
export const handleIsStoreChangedAction = ({ data }: { data: Partial<StoreChanged> }) => ({
  type: IS_STORE_CHANGED,
  payload: data,
});

/**
 * The request travels beside the table because the table alone does not tell how to store it. The
 * loader tests expect { hello: { es: 'Hola' } } to join a stored { en: 'Hello' } when only 'es'
 * was asked for, but a refresh to replace all texts.
 */
export const translationLoaded = (table: TranslationTable, request: LocaleRequest) => ({
  type: TRANSLATION_SUCCESS,
  payload: table,
  request,
});
/**
 * Carries no request, so the action alone does not show whether one more language or the whole
 * table was refused. That has to be settled before it is dispatched, as a refused extra language
 * must not cost the others.
 */
export const translationRefused = () => ({ type: TRANSLATION_FAILURE });
export const translationFailed = () => ({ type: TRANS_TIMEOUT_FAILURE, payload: true });

export const contentLoaded = (list: readonly ContentItem[], request: LocaleRequest) => ({
  type: CONTENT_SUCCESS,
  payload: list,
  request,
});
export const contentRefused = () => ({ type: CONTENT_FAILURE });
export const contentFailed = () => ({ type: CONTENT_TIMEOUT_FAILURE, payload: true });

/**
 * Has types of its own, although the entries are shaped like the public ones: the two lists are
 * stored, emptied and marked as failed separately.
 */
export const storeContentLoaded = (list: readonly ContentItem[], request: StoreContentRequest) => ({
  type: CONTENT_SUCCESS_WITH_TOKEN,
  payload: list,
  request,
});
export const storeContentRefused = () => ({ type: CONTENT_FAILURE_WITH_TOKEN });
export const storeContentFailed = () => ({ type: CONTENT_TIMEOUT_FAILURE_WITH_TOKEN });

export const featureFlagsLoaded = (list: FeatureFlagList) => ({ type: FEATURE_FLAG_LOADING_SUCCESS, payload: list });
export const featureFlagsRefused = () => ({ type: FEATURE_FLAG_LOADING_FAILED });
/**
 * One action both raises and clears the mark. The loader tests expect it raised after a 500 or a
 * lost connection, but not after a 401, where the service did answer.
 */
export const featureFlagServiceDown = (down: boolean) => ({ type: FEATURE_FLAG_API_DOWN, payload: down });

export const experimentsLoaded = (features: ExperimentFeatures) => ({
  type: GROWTH_BOOK_API_SUCCESS,
  payload: features,
});
/**
 * There is no separate action for a refusal: the loader tests expect the stored features to
 * survive a 401 just as they survive a lost connection.
 */
export const experimentsFailed = () => ({ type: GROWTH_BOOK_API_ERROR });

/**
 * Takes groups of one date each, so a flat list from the back end has to be grouped before it gets
 * here.
 */
export const notificationsLoaded = (groups: NotificationGroup[]) => ({ type: NOTIFICATION_SUCCESS, payload: groups });

/**
 * A new creator has to be added to this list by hand, or its action is missing from the union. The
 * members below the list have no creator here, which is why their constants are imported as types
 * or used only through `typeof`.
 */
export type GlobalAction =
  | ReturnType<
      | typeof apiLoadingStart
      | typeof apiLoadingStop
      | typeof setInternetConnectedAction
      | typeof setCurrentLanguageAction
      | typeof ToggleProductList
      | typeof setAllPromotionsAction
      | typeof setLocationPermissionStatus
      | typeof setLocationAddress
      | typeof setLocationCoords
      | typeof resetTranslationAndContentTimeoutAction
      | typeof handleIsStoreChangedAction
      | typeof translationLoaded
      | typeof translationRefused
      | typeof translationFailed
      | typeof contentLoaded
      | typeof contentRefused
      | typeof contentFailed
      | typeof storeContentLoaded
      | typeof storeContentRefused
      | typeof storeContentFailed
      | typeof featureFlagsLoaded
      | typeof featureFlagsRefused
      | typeof featureFlagServiceDown
      | typeof experimentsLoaded
      | typeof experimentsFailed
      | typeof notificationsLoaded
    >
  | { type: typeof ON_ERROR_RECEIVED; payload: { message: string; type: unknown } }
  | { type: typeof CONFIG_SUCCESS; payload: Readonly<Record<string, unknown>> }
  | { type: typeof CONFIG_ERROR; payload: unknown }
  | { type: typeof LOGOUT_USER_SUCCESS | typeof RESET_DATA | typeof STORE_REPLACED };
