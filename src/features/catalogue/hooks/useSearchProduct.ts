/*
 * Joins the search actions with the results in the state, ordered by stock, and with the recent
 * phrases kept in local storage. The phrases are read once, by the first render, and change on
 * screen only when they are cleared.
 */
import { useMemo, useState } from 'react';

import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import { useAppSelector } from '@/state/hooks';
import { StorageService } from '@/state/StorageService';

import { useRecentSearch } from './useRecentSearch';

const key = 'RecentSearch';

/**
 * Anything stored that is not an array, such as null before the first search, gives an empty list.
 */
function storedPhrases(): string[] {
  const stored = StorageService.getLocalItem(key);
  return Array.isArray(stored) ? stored : [];
}

export function useSearchProduct() {
  const search = useRecentSearch();
  const { searchedProductList, searchText, recentSearchText } = useAppSelector(state => state.search);
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  /** As they were when the screen opened: what is searched now joins them for the next visit. */
  const [recentSearchResult, setRecentSearchResult] = useState(storedPhrases);

  return {
    ...search,
    searchedProducts: useMemo(() => GetSortedProductsWithOutStock(searchedProductList), [searchedProductList]),
    searchText,
    recentSearchText,
    recentSearchResult,
    permission,
    addToRecentSearches: (text: string) => search.addToRecentSearches(text, key, recentSearchResult),
    // Clears both copies; with storage alone, the next search would hand the old phrases back to
    // `addToRecentSearches`.
    clearRecentSearchResult() {
      StorageService.removeLocalItem(key);
      setRecentSearchResult([]);
    },
  };
}
