import type { FeatureDefinition } from '@growthbook/growthbook-react';
import * as v from 'valibot';

import { anyList, anyRecord, recordOf } from '@/api/shapes';
import type { FeatureFlagList } from '@/config/flags/remoteFlags';
import type { NotificationGroup } from '@/state/notifications/types';
import { isRecord } from '@/utils/isRecord';

/** Texts by language code. */
export type TextByLanguage = Readonly<Record<string, string>>;

/** Translations by key. */
export type TranslationTable = Readonly<Record<string, TextByLanguage>>;

/** A table without a single text would leave every button empty. */
export const translationShape = v.pipe(
  anyRecord,
  v.check(table => Object.values(table).some(isRecord)),
);

/** Numbered steps under a title, all of them markup. */
export interface ContentList {
  id: string;
  title?: TextByLanguage;
  items?: readonly { number?: TextByLanguage; content?: TextByLanguage }[];
}

/** An entry of the content service: a document, a banner, a picture. */
export interface ContentItem {
  id: string;
  tags: readonly string[];
  title?: TextByLanguage;
  excerpt?: TextByLanguage;
  content?: TextByLanguage;
  /** The content with its markup. */
  contentWithTags?: TextByLanguage;
  version_number?: number | string;
  url?: string;
  images: readonly { id: string; image: string; imageText?: TextByLanguage }[];
  lists: readonly ContentList[];
  videos: readonly { id: string; video: string; videoText?: TextByLanguage; metaData?: { posterImage?: string } }[];
  /** Files to download. */
  attachment: readonly { attachmentUrl?: string; attachmentImage?: string }[];
  /** What a video or a survey earns. */
  points?: number;
  activity?: { activitySlug?: string; activityCompleted?: boolean } | null;
  landingPage?: string;
  displayOrder?: number;
  // What follows is set for banners of promotions.
  promotionID?: number | string;
  hidePromotion?: boolean;
  hideBanner?: boolean;
  RouteTypeId?: number | string;
  StartDate?: string;
  EndDate?: string;
  parameters: readonly { key: string; value: string }[];
}

/** An entry as the back end sends it: `entriesIn` fills the gaps. */
export type SentContent = Pick<ContentItem, 'id'> & Partial<ContentItem>;

export const contentShape = recordOf({ data: v.nullish(anyList) });

/** A language that the market offers. */
export interface LanguageEntry {
  language: string;
  languageCode: string;
  siteId: number;
  displayName: string;
  displaySubName: string;
}

export type ExperimentFeatures = Readonly<Record<string, FeatureDefinition>>;

/** What is loaded one language at a time. */
export type LocalizedCollection = 'translation' | 'contentData' | 'contentDataWithToken';

/** What a load of such a collection asks for. */
export interface LocaleRequest {
  locale?: string;
  /** Replaces what is stored instead of adding a language to it. */
  refresh?: boolean;
}

export interface StoreContentRequest extends LocaleRequest {
  tags?: readonly string[];
  version?: string;
}

export interface StoreChanged {
  showPopUP: boolean;
  isStorePicked: boolean;
  storeSelected: boolean;
}

export interface GlobalState {
  loading: boolean;
  translation: TranslationTable;
  /** The languages that each collection holds. */
  locales: Readonly<Record<LocalizedCollection, readonly string[]>>;
  /** Milliseconds since the epoch; 0 for never, or since a failure. */
  translationLastFetched: number;
  isInternetConnected: boolean;
  errorMessage: string;
  isError: unknown;
  configData: Readonly<Record<string, unknown>> | null;
  message?: unknown;
  currentLanguage: string | undefined;
  currentLanguageData: Partial<LanguageEntry> | undefined;
  showHideProductList: boolean;
  featureFlags: FeatureFlagList;
  /** Content that everyone sees. */
  contentData: readonly ContentItem[];
  /** Content of the current store. */
  contentDataWithToken: readonly ContentItem[];
  /** How its last load ended: unless it is 'loaded', what is missing there may exist. */
  storeContentLoad: 'pending' | 'loaded' | 'failed';
  /** The list that was loaded last, with markup in its `content`. */
  htmlContentData: readonly ContentItem[];
  locationStatus: unknown;
  locationAddress: string;
  locationCoords: Readonly<Record<string, unknown>>;
  notificationData: readonly NotificationGroup[];
  unreadNotificationCount: number;
  isTranslationTimedOut: boolean;
  isContentTimedOut: boolean;
  /** True from the start of a load until one succeeds. */
  isFeatureFlagsTimedOut: boolean;
  isGrowthBookFeatureFlagsTimedOut: boolean;
  isFeatureFlagApiDown: boolean;
  storeChanged: StoreChanged;
  growthBookFeatureFlags: ExperimentFeatures;
  promotionsContent?: { data?: readonly ContentItem[] };
}
