/*
 * Searches the user's stores by a phrase and puts the phrase, the result and the recent text into
 * the Redux state through actions.
 */
import { useMemo } from 'react';

import {
  clearSearchedStoresAction,
  fetchRecentSearchedStoreTextAction,
  fetchSearchedStoresAction,
} from '@/features/catalogue/search/actions';
import { fetchSearchedStores } from '@/features/session/stores/storeList';
import { useAppStore } from '@/state/hooks';

/** The search among the user's stores. */
export function useRecentSearchGlobal() {
  const { dispatch, getState } = useAppStore();
  return useMemo(
    () => ({
      getSearchedList(searchPhrase: string): void {
        // Read at the time of the call, so the memoized functions see the current stores without
        // depending on them.
        const { allStores } = getState().store;
        // An empty phrase gives an empty list without running the search.
        const storesList = searchPhrase ? fetchSearchedStores({ searchPhrase, storesList: allStores }) : [];
        dispatch(fetchSearchedStoresAction({ searchPhrase, storesList }));
      },
      setClearSearchedList(): void {
        dispatch(clearSearchedStoresAction());
      },
      getRecentSearchedText(recentSearchPhrase: string): void {
        dispatch(fetchRecentSearchedStoreTextAction({ recentSearchPhrase }));
      },
    }),
    [dispatch, getState],
  );
}
