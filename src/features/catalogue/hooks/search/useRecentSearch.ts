/*
 * Connects a search screen to the search state: the phrase and its findings are dispatched
 * together, so they cannot get out of step. The catalogue is read at the moment of the search, so
 * a later change of it needs a new search by the caller.
 */
import { useMemo } from 'react';

import { useProductFilterByCategory } from '@/features/catalogue/hooks/categories/useProductFilterByCategory';
import { selectPricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import {
  clearSearchedProductsAction,
  fetchRecentSearchedTextAction,
  fetchSearchedProductsAction,
} from '@/features/catalogue/search/actions';
import { addToRecentSearches } from '@/features/catalogue/search/recentSearches';
import { useAppStore } from '@/state/hooks';

/** The search among the priced products, whose names are in the user's language. */
export function useRecentSearch() {
  const { dispatch, getState } = useAppStore();
  const { filterProductByCategory } = useProductFilterByCategory();

  return useMemo(
    () => ({
      getSearchedProductsList(searchPhrase: string): void {
        // An empty phrase gives an empty list without reading the catalogue, but is dispatched all
        // the same and so replaces earlier findings.
        const productsList = searchPhrase ? filterProductByCategory(selectPricedProducts(getState())) : [];
        dispatch(fetchSearchedProductsAction({ searchPhrase, productsList }));
      },
      setClearSearchedProductList(): void {
        dispatch(clearSearchedProductsAction());
      },
      getRecentSearchedText(recentSearchPhrase: string): void {
        dispatch(fetchRecentSearchedTextAction({ recentSearchPhrase }));
      },
      addToRecentSearches,
    }),
    [dispatch, getState, filterProductByCategory],
  );
}
