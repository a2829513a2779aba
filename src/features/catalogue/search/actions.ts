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
import type { NotificationGroup } from '@/state/notifications/types';
import { EMPTY_SEARCH_RESULTS } from '@/state/sharedActionTypes';
import { normalizeText } from '@/utils/texts';

const folded = (text: string) => normalizeText(text).toLowerCase();

/** Finds the phrase in any letter case, with and without accents. */
function finderOf(phrase: string) {
  const needle = folded(phrase);
  return (text: string | undefined) => !!text && folded(text).includes(needle);
}

/** Another catalogue and another language bring new records. */
const foldedNames = new WeakMap<OrderProduct, string>();

function foldedNameOf(product: OrderProduct): string {
  const known = foldedNames.get(product);
  if (known !== undefined) return known;
  const name = folded(product.displayName);
  foldedNames.set(product, name);
  return name;
}

interface Search {
  searchPhrase: string;
}

export function fetchSearchedProductsAction({
  searchPhrase,
  productsList,
}: Search & { productsList: readonly OrderProduct[] }) {
  const needle = folded(searchPhrase);
  const found = productsList.filter(product => !!product.displayName && foldedNameOf(product).includes(needle));
  return { type: SEARCH_PRODUCTS_SUCCESS, payload: found, searchText: searchPhrase };
}

/** The caller has found the stores. */
export const fetchSearchedStoresAction = ({ searchPhrase, storesList }: Search & { storesList: Store[] }) => ({
  type: SEARCH_STORES_SUCCESS,
  payload: storesList,
  searchText: searchPhrase,
});

/** Every day stays in the result, also one without a match. */
export function fetchSearchedNotificationsAction({
  searchPhrase,
  notificationsList,
}: Search & { notificationsList?: readonly NotificationGroup[] }) {
  const holdsPhrase = searchPhrase.startsWith(' ') ? () => false : finderOf(searchPhrase);
  const found = notificationsList?.map(group => ({
    ...group,
    data: group.data.filter(({ title, subTitle, description }) => [title, subTitle, description].some(holdsPhrase)),
  }));
  return { type: SEARCH_NOTIFICATIONS_SUCCESS, payload: found, searchText: searchPhrase };
}

const choosingRecent =
  <Type>(type: Type) =>
  ({ recentSearchPhrase }: { recentSearchPhrase: string }) => ({ type, recentSearchText: recentSearchPhrase });

export const fetchRecentSearchedTextAction = choosingRecent(RECENT_SEARCH_PRODUCTS_SUCCESS);
export const fetchRecentSearchedStoreTextAction = choosingRecent(RECENT_STORES_SUCCESS);
export const fetchRecentSearchedNotificationTextAction = choosingRecent(RECENT_SEARCH_NOTIFICATIONS_SUCCESS);

export const clearSearchedProductsAction = () => ({ type: EMPTY_SEARCH_RESULTS, payload: 'products' }) as const;
export const clearSearchedStoresAction = () => ({ type: EMPTY_SEARCH_RESULTS, payload: 'stores' }) as const;
export const clearSearchedNotificationsAction = () =>
  ({ type: EMPTY_SEARCH_RESULTS, payload: 'notifications' }) as const;

export type SearchAction = ReturnType<
  | typeof fetchSearchedProductsAction
  | typeof fetchSearchedStoresAction
  | typeof fetchSearchedNotificationsAction
  | typeof fetchRecentSearchedTextAction
  | typeof fetchRecentSearchedStoreTextAction
  | typeof fetchRecentSearchedNotificationTextAction
>;
