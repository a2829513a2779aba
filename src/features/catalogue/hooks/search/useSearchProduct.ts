import { useEffect, useMemo, useRef } from 'react';

import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import { useAppSelector } from '@/state/hooks';

import { useRecentPhrases } from './useRecentPhrases';
import { useRecentSearch } from './useRecentSearch';

/** The screen stays open in its tab while the store changes, so its results follow the catalogue. */
function useLiveSearch() {
  const search = useRecentSearch();
  const { catalogue, isLoading, loadState } = usePricedProducts();
  // Not the slice's phrase, which the searches for stores and notifications overwrite.
  const phrase = useRef('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the catalogue is the signal.
  useEffect(() => {
    if (phrase.current) search.getSearchedProductsList(phrase.current);
  }, [search, catalogue]);

  return {
    ...search,
    isLoading,
    loadState,
    getSearchedProductsList(searchPhrase: string): void {
      phrase.current = searchPhrase;
      search.getSearchedProductsList(searchPhrase);
    },
  };
}

export function useSearchProduct() {
  const search = useLiveSearch();
  const { searchedProductList, searchText, recentSearchText } = useAppSelector(state => state.search);
  const permission = useAppSelector(state => state.store.currentStore.permissions);

  return {
    ...search,
    ...useRecentPhrases('RecentSearch'),
    searchedProducts: useMemo(() => GetSortedProductsWithOutStock(searchedProductList), [searchedProductList]),
    searchText,
    recentSearchText,
    permission,
  };
}
