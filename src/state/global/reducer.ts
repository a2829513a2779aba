/*
 * Computes the next global state from an action: translations, content, flags, notifications,
 * location and the store popup. Loaded translations and content go through the merge helpers,
 * which also record the languages held per collection; the loaders read that record to decide
 * whether to call the back end. The markup list is derived from the public content or, for version
 * V1, from the store's, so it changes along with them. A replaced store or a logout drops what
 * belonged to the store and falls back to the public content.
 */
import { API_VERSION } from '@/config/environment';
import type { FeatureFlagList } from '@/config/flags/remoteFlags';
import { getUnreadNotificationsCount } from '@/state/notifications/notificationGroups';
import { LOGOUT_USER_SUCCESS, RESET_DATA, STORE_REPLACED } from '@/state/sharedActionTypes';

import type { GlobalAction } from './actions';
import {
  API_LOADING_START,
  API_LOADING_STOP,
  CONFIG_ERROR,
  CONFIG_SUCCESS,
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
  ON_ERROR_RECEIVED,
  PROMOTIONS_FILTERED_SUCCESS,
  SET_CURRENT_LANGUAGE,
  SHOW_HIDE_PRODUCT_LIST,
  TRANS_CONTENT_TIMEOUT_RESET,
  TRANS_TIMEOUT_FAILURE,
  TRANSLATION_FAILURE,
  TRANSLATION_SUCCESS,
} from './actionTypes';
import { updateContentState, updateTranslationState } from './localeMerge';
import type { ContentItem, GlobalState, StoreChanged } from './types';

/**
 * The language lists start empty together with their collections. A language listed there without
 * its texts would not be loaded by a request that has refresh set to false.
 */
const initialState: GlobalState = {
  loading: false,
  translation: {},
  locales: { translation: [], contentData: [], contentDataWithToken: [] },
  translationLastFetched: 0,
  isInternetConnected: true,
  errorMessage: '',
  isError: false,
  configData: null,
  currentLanguage: '',
  currentLanguageData: {},
  showHideProductList: true,
  featureFlags: [],
  contentData: [],
  contentDataWithToken: [],
  storeContentLoad: 'pending',
  htmlContentData: [],
  locationStatus: null,
  locationAddress: '',
  locationCoords: {},
  notificationData: [],
  unreadNotificationCount: 0,
  isTranslationTimedOut: false,
  isContentTimedOut: false,
  isFeatureFlagsTimedOut: false,
  isGrowthBookFeatureFlagsTimedOut: false,
  isFeatureFlagApiDown: false,
  storeChanged: { showPopUP: false, isStorePicked: false, storeSelected: false },
  growthBookFeatureFlags: {},
};

/**
 * Copies each entry with contentWithTags in place of content, so an entry without markup ends up
 * with content undefined. The source entries keep both fields, and the list can be derived from
 * them again after a reset.
 */
const withMarkup = (list: readonly ContentItem[]) => list.map(item => ({ ...item, content: item.contentWithTags }));

/**
 * Both entries need the same non-empty id. Number makes '10' beat '9', which would lose as text. A
 * missing version becomes NaN, so such an entry is neither newer nor older than another, and equal
 * versions are not newer either.
 */
const isNewer = (item: ContentItem, other: ContentItem) =>
  !!item.id && item.id === other.id && Number(item.version_number) > Number(other.version_number);

/** Everyone who reads the flags would be drawn again for a new list, and a reload mostly brings the same one. */
const unlessEqual = (stored: FeatureFlagList, loaded: FeatureFlagList) =>
  JSON.stringify(stored) === JSON.stringify(loaded) ? stored : loaded;

/**
 * Lays the given fields over the stored ones and hands back the same state object when none
 * differs, so that selectors see no change. A field added to StoreChanged has to be compared here
 * too, or a change to it alone would be dropped.
 */
function withStoreChange(state: GlobalState, change: Partial<StoreChanged>): GlobalState {
  const { storeChanged } = state;
  const changed = { ...storeChanged, ...change };
  const isEqual =
    changed.showPopUP === storeChanged.showPopUP &&
    changed.isStorePicked === storeChanged.isStorePicked &&
    changed.storeSelected === storeChanged.storeSelected;
  return isEqual ? state : { ...state, storeChanged: changed };
}

export function globalReducer(state = initialState, action: GlobalAction): GlobalState {
  switch (action.type) {
    case API_LOADING_START:
      return { ...state, loading: true };
    case API_LOADING_STOP:
      return { ...state, loading: false };
    case IS_INTERNET_CONNECTED:
      // Losing the connection ends the loader, and getting it back does not start it again, since
      // loading is false by then.
      return { ...state, isInternetConnected: action.payload, loading: action.payload && state.loading };
    case ON_ERROR_RECEIVED:
      return { ...state, loading: false, errorMessage: action.payload.message, isError: action.payload.type };
    case CONFIG_SUCCESS:
      return { ...state, configData: { ...action.payload } };
    case CONFIG_ERROR:
      return { ...state, message: action.payload };
    case SET_CURRENT_LANGUAGE: {
      const language = action.payload;
      // An entry with the same code but other names changes nothing. Without an entry, both
      // language fields become undefined.
      if (language?.languageCode === state.currentLanguage) return state;
      return { ...state, currentLanguage: language?.languageCode, currentLanguageData: language };
    }

    // The time stored here is what getTranslationAction hands to its staleness check, so a loaded
    // table restarts that period.
    case TRANSLATION_SUCCESS:
      return {
        ...updateTranslationState(state, action),
        loading: false,
        isTranslationTimedOut: false,
        translationLastFetched: Date.now(),
      };
    case TRANSLATION_FAILURE:
      return { ...state, translation: {}, loading: false, isTranslationTimedOut: true, translationLastFetched: 0 };
    case CONTENT_SUCCESS: {
      // The markup list is built from the merged collection and not from the payload, which may
      // carry just the language being added.
      const loaded = updateContentState(state, action, 'contentData');
      return { ...loaded, htmlContentData: withMarkup(loaded.contentData), isContentTimedOut: false };
    }
    // The markup list keeps its entries, so documents that were loaded before can still be read.
    case CONTENT_FAILURE:
      return { ...state, contentData: [], isContentTimedOut: true };
    case CONTENT_SUCCESS_WITH_TOKEN: {
      const loaded: GlobalState = {
        ...updateContentState(state, action, 'contentDataWithToken'),
        storeContentLoad: 'loaded',
      };
      // Other versions fill contentDataWithToken alone and leave the documents on show as they
      // are.
      if (action.request.version !== API_VERSION.V1) return loaded;
      return { ...loaded, htmlContentData: withMarkup(loaded.contentDataWithToken) };
    }
    case CONTENT_FAILURE_WITH_TOKEN:
      return { ...state, contentDataWithToken: [], storeContentLoad: 'failed' };
    // Entries that are already stored stay, unlike in the case above. A repeated failure returns
    // the same state object.
    case CONTENT_TIMEOUT_FAILURE_WITH_TOKEN:
      return state.storeContentLoad === 'failed' ? state : { ...state, storeContentLoad: 'failed' };
    case TRANS_TIMEOUT_FAILURE:
      return { ...state, isTranslationTimedOut: action.payload };
    case CONTENT_TIMEOUT_FAILURE:
      return { ...state, isContentTimedOut: action.payload };
    case TRANS_CONTENT_TIMEOUT_RESET:
      return { ...state, isTranslationTimedOut: action.payload, isContentTimedOut: action.payload };

    case FEATURE_FLAG_LOADING_SUCCESS:
      return {
        ...state,
        featureFlags: unlessEqual(state.featureFlags, action.payload),
        isFeatureFlagsTimedOut: false,
      };
    // The stored flags go here, while FEATURE_FLAG_API_DOWN keeps them and marks them as missing.
    case FEATURE_FLAG_LOADING_FAILED:
      return { ...state, featureFlags: [], isFeatureFlagsTimedOut: true };
    case FEATURE_FLAG_API_DOWN:
      // Also sent when a load starts: the flags count as missing until it succeeds.
      return { ...state, isFeatureFlagApiDown: action.payload, isFeatureFlagsTimedOut: true };
    case GROWTH_BOOK_API_SUCCESS:
      return {
        ...state,
        growthBookFeatureFlags: action.payload,
        isGrowthBookFeatureFlagsTimedOut: false,
      };
    // The features of an earlier load stay in the state.
    case GROWTH_BOOK_API_ERROR:
      return { ...state, isGrowthBookFeatureFlagsTimedOut: true };

    case NOTIFICATION_SUCCESS:
      return {
        ...state,
        notificationData: action.payload,
        unreadNotificationCount: getUnreadNotificationsCount(action.payload),
      };

    case SHOW_HIDE_PRODUCT_LIST:
      return { ...state, showHideProductList: action.payload };
    case PROMOTIONS_FILTERED_SUCCESS:
      return { ...state, promotionsContent: action.payload };
    case LOCATION_STATUS:
      return { ...state, locationStatus: action.payload };
    case LOCATION_ADDRESS:
      return { ...state, locationAddress: action.payload };
    case LOCATION_COORDS:
      return { ...state, locationCoords: action.payload };
    case IS_STORE_CHANGED:
      return withStoreChange(state, action.payload);

    // Lowers the marks of failed loads but leaves the loaded data and storeContentLoad as they
    // are.
    case RESET_DATA:
      return {
        ...state,
        isContentTimedOut: false,
        isTranslationTimedOut: false,
        isFeatureFlagsTimedOut: false,
        isFeatureFlagApiDown: false,
        isGrowthBookFeatureFlagsTimedOut: false,
      };
    // The newer entries are picked before the markup list is rebuilt. With public terms 3 and
    // notice 9, and terms 2 and notice '10' from the store, the rebuilt list holds terms 3 and
    // notice 10. If the public languages were en and th and en is current, th is no longer listed
    // and can be loaded again. When nothing is newer the languages stay, and without public
    // entries the markup list is left alone.
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS: {
      const { contentData, htmlContentData, locales, currentLanguage } = state;
      // The public list can be weeks old.
      const newer = htmlContentData.filter(shown => contentData.some(item => isNewer(shown, item)));
      // Another store or account must not show what belongs to this one, even when its own can't be loaded.
      return {
        ...state,
        contentDataWithToken: [],
        locales: {
          ...locales,
          contentDataWithToken: [],
          // What is newer has come in this language alone.
          contentData: locales.contentData.filter(code => newer.length === 0 || code === currentLanguage),
        },
        // The legal documents may have come with it, and whoever signs in next has to read them.
        ...(contentData.length > 0 && {
          htmlContentData: withMarkup(contentData).map(item => newer.find(shown => isNewer(shown, item)) ?? item),
        }),
        storeContentLoad: 'pending',
        notificationData: [],
        unreadNotificationCount: 0,
      };
    }
    // Actions unknown here must get the same object back. That includes the one Redux sends at the
    // start, for which the default parameter supplies the initial state.
    default:
      return state;
  }
}
