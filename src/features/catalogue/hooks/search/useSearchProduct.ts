import { useMemo } from 'react';

import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import { useAppSelector } from '@/state/hooks';

import { useRecentPhrases } from './useRecentPhrases';
import { useRecentSearch } from './useRecentSearch';

export function useSearchProduct() {
  const search = useRecentSearch();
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
