/*
 * Makes the actions for searching products, stores and notifications, for picking a recent phrase
 * and for emptying results. Products and notifications are searched in memory while the action is
 * made; stores arrive already found. Phrase and record text are folded in the same way before they
 * are compared, and each record's folded text is remembered, so a new phrase over the same records
 * folds little more than itself.
 */
import {
  RECENT_SEARCH_NOTIFICATIONS_SUCCESS,
  RECENT_SEARCH_PRODUCTS_SUCCESS,
  RECENT_STORES_SUCCESS,
  SEARCH_NOTIFICATIONS_SUCCESS,
  SEARCH_PRODUCTS_SUCCESS,
  SEARCH_STORES_SUCCESS,
} from '@/features/catalogue/actionTypes';
import type { Store } from '@/features/session/types';
import type { OrderProduct } from '@/pricing/products/types';
import type { NotificationData, NotificationGroup } from '@/state/notifications/types';
import { EMPTY_SEARCH_RESULTS } from '@/state/sharedActionTypes';
import { normalizeText } from '@/utils/texts';

/** Phrases are found in any letter case, with and without accents. */
const folded = (text: string) => normalizeText(text).toLowerCase();

/** Folds the text of a record once: another load and another language bring new records. */
function foldingOnce<Entry extends object>(textOf: (entry: Entry) => string) {
  // The record object itself is the key, so its text can be released together with it. A record
  // changed in place would keep its old text; a change needs a new object.
  const known = new WeakMap<Entry, string>();
  return (entry: Entry): string => {
    let text = known.get(entry);
    // Compares with undefined, so that an empty text also counts as known.
    if (text === undefined) {
      text = folded(textOf(entry));
      known.set(entry, text);
    }
    return text;
  };
}

const foldedNameOf = foldingOnce((product: OrderProduct) => product.displayName);
// No phrase holds a line break, so none is found across two of the texts.
const foldedTextsOf = foldingOnce(({ title, subTitle, description }: NotificationData) =>
  [title, subTitle, description].join('\n'),
);

export function findProducts(products: readonly OrderProduct[], phrase: string): OrderProduct[] {
  const needle = folded(phrase);
  // Products without a name are left out before anything is folded. An empty phrase is contained
  // in every text and so finds all products that have a name.
  return products.filter(product => !!product.displayName && foldedNameOf(product).includes(needle));
}

/** Every day stays in the result, also one without a match. */
export function findNotifications(days: readonly NotificationGroup[], phrase: string): NotificationGroup[] {
  const needle = folded(phrase);
  // A phrase that still begins with a space after folding finds nothing, while an empty one finds
  // every notification. Each day is copied, so the groups passed in keep their full data.
  return days.map(day => ({
    ...day,
    data: needle.startsWith(' ') ? [] : day.data.filter(notification => foldedTextsOf(notification).includes(needle)),
  }));
}

interface Search {
  searchPhrase: string;
}

export function fetchSearchedProductsAction({
  searchPhrase,
  productsList,
}: Search & { productsList: readonly OrderProduct[] }) {
  const found = findProducts(productsList, searchPhrase);
  // The phrase goes along as it was typed, not folded.
  return { type: SEARCH_PRODUCTS_SUCCESS, payload: found, searchText: searchPhrase };
}

/** The caller has found the stores. */
export const fetchSearchedStoresAction = ({ searchPhrase, storesList }: Search & { storesList: Store[] }) => ({
  type: SEARCH_STORES_SUCCESS,
  payload: storesList,
  searchText: searchPhrase,
});

export function fetchSearchedNotificationsAction({
  searchPhrase,
  notificationsList,
}: Search & { notificationsList?: readonly NotificationGroup[] }) {
  // Without a list the payload is undefined, which differs from a search without a match: that one
  // yields the days with empty data.
  const found = notificationsList && findNotifications(notificationsList, searchPhrase);
  return { type: SEARCH_NOTIFICATIONS_SUCCESS, payload: found, searchText: searchPhrase };
}

/**
 * Takes the action type first and returns the creator. The phrase travels as `recentSearchText`,
 * apart from the `searchText` of a real search, and no results come with it.
 */
const choosingRecent =
  <Type>(type: Type) =>
  ({ recentSearchPhrase }: { recentSearchPhrase: string }) => ({ type, recentSearchText: recentSearchPhrase });

export const fetchRecentSearchedTextAction = choosingRecent(RECENT_SEARCH_PRODUCTS_SUCCESS);
export const fetchRecentSearchedStoreTextAction = choosingRecent(RECENT_STORES_SUCCESS);
export const fetchRecentSearchedNotificationTextAction = choosingRecent(RECENT_SEARCH_NOTIFICATIONS_SUCCESS);

/**
 * The three clearing actions share one type, so the payload alone tells whose results go; `as
 * const` keeps it a literal that a reducer can narrow on.
 */
export const clearSearchedProductsAction = () => ({ type: EMPTY_SEARCH_RESULTS, payload: 'products' }) as const;
export const clearSearchedStoresAction = () => ({ type: EMPTY_SEARCH_RESULTS, payload: 'stores' }) as const;
export const clearSearchedNotificationsAction = () =>
  ({ type: EMPTY_SEARCH_RESULTS, payload: 'notifications' }) as const;

/**
 * The clearing actions are not part of this union; their type comes from the shared action types.
 */
export type SearchAction = ReturnType<
  | typeof fetchSearchedProductsAction
  | typeof fetchSearchedStoresAction
  | typeof fetchSearchedNotificationsAction
  | typeof fetchRecentSearchedTextAction
  | typeof fetchRecentSearchedStoreTextAction
  | typeof fetchRecentSearchedNotificationTextAction
>;
