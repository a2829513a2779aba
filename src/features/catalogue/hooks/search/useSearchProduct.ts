import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import { useAppSelector } from '@/state/hooks';

import { useRecentPhrases } from './useRecentPhrases';
import { useRecentSearch } from './useRecentSearch';

/**
 * The screen stays open in its tab while the store changes, so its results follow the catalogue. Another tab can have a
 * search open too, so it searches again when it is seen again.
 */
function useLiveSearch() {
  const search = useRecentSearch();
  const { catalogue, isLoading, loadState } = usePricedProducts();
  // Not those of the slice, which other searches overwrite.
  const phrase = useRef('');
  const [recentSearchText, setRecentSearchText] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the catalogue is the signal.
  useEffect(() => {
    if (phrase.current) search.getSearchedProductsList(phrase.current);
  }, [search, catalogue]);

  useFocusEffect(useCallback(() => search.getSearchedProductsList(phrase.current), [search]));

  return {
    ...search,
    isLoading,
    loadState,
    recentSearchText,
    getRecentSearchedText(term: string): void {
      setRecentSearchText(term);
      search.getRecentSearchedText(term);
    },
    getSearchedProductsList(searchPhrase: string): void {
      phrase.current = searchPhrase;
      search.getSearchedProductsList(searchPhrase);
    },
  };
}

export function useSearchProduct() {
  const search = useLiveSearch();
  const { searchedProductList, searchText } = useAppSelector(state => state.search);
  const permission = useAppSelector(state => state.store.currentStore.permissions);

  return {
    ...search,
    ...useRecentPhrases('RecentSearch'),
    searchedProducts: useMemo(() => GetSortedProductsWithOutStock(searchedProductList), [searchedProductList]),
    searchText,
    permission,
  };
}
