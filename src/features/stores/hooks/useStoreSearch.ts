/*
 * Keeps the text being typed apart from the phrase that was searched: typing changes only
 * `searchInputVal`, and `getSearchedStoresList` sets phrase and results together. The results are
 * those of that moment; when `stores` changes later, they stay until the next search.
 */
import { useState } from 'react';

import { fetchSearchedStores } from '@/features/session/stores/storeList';
import type { Store } from '@/features/session/types';

/**
 * One shared array, so that clearing empty results again sets the same value and causes no new
 * render.
 */
const nothing: Store[] = [];

/** A search among these stores, for the sheet that lists them. */
export function useStoreSearch(stores: readonly Store[]) {
  const [searchInputVal, setSearchInputVal] = useState('');
  const [searchBarClicked, setSearchBarClicked] = useState(false);
  const [searchText, setSearchText] = useState('');
  const [searchedStores, setSearchedStores] = useState(nothing);

  function getSearchedStoresList(searchPhrase: string): void {
    setSearchText(searchPhrase);
    // An empty phrase finds no store, rather than all of them.
    setSearchedStores(searchPhrase ? fetchSearchedStores({ searchPhrase, storesList: stores }) : nothing);
  }

  return {
    search: {
      searchInputVal,
      setSearchInputVal,
      searchBarClicked,
      setSearchBarClicked,
      /** The phrase that was searched last. */
      searchText,
      searchedStores,
      getSearchedStoresList,
    },
    clearSearch(): void {
      setSearchInputVal('');
      getSearchedStoresList('');
    },
  };
}

export type StoreSearch = ReturnType<typeof useStoreSearch>['search'];
