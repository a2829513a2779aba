/*
 * Two hooks give categories, sub-categories and a load state in one shape from two sources. The
 * first reads what a load of products has left in the product state and gives empty sub-categories
 * while there are no products. The second hands a timed load of the products service's categories
 * to useCategoryTree and renames what comes back. Whoever draws the lists can therefore treat both
 * results alike.
 */
import { useCallback, useEffect, useMemo } from 'react';

import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { SortProductCategories } from '@/features/catalogue/lists/sorting';
import type { Category, SubCategory } from '@/features/catalogue/types';
import type { LoadState } from '@/hooks/loading/loadState';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';

import { useCategoryTree } from './useCategoryTree';

export interface Brands {
  allCategories: readonly Category[];
  allSubCategories: readonly SubCategory[];
  loadState: LoadState;
}

/** The categories that the products name, in the catalogue's own order. */
export function useBrowseBrands(): Brands {
  const storeId = useAppSelector(currentStoreId);
  // A load takes the products away first, and leaves the last store's categories until it ends.
  const areCurrent = useAppSelector(state => state.product.products.length > 0);
  // Null stands for "no products" here, because a new empty array from the selector would count as
  // a change after each action and render the hook again.
  const categories = useAppSelector(state => (areCurrent ? state.product.categories : null));
  const subCategories = useAppSelector(state => (areCurrent ? state.product.allSubCategories : null));
  const { loadState } = usePricedProducts();
  const order = useAppSelector(state => state.product.categoriesSortOrder);

  useEffect(() => {
    if (!storeId) return;
    startCustomTimer(customData.BrowseBrands);
    stopCustomTimer(customData.BrowseBrands);
  }, [storeId]);

  return {
    allCategories: useMemo(() => SortProductCategories(order, categories), [order, categories]),
    allSubCategories: subCategories ?? [],
    loadState,
  };
}

/** The categories of the products service, in its order. */
export function useBrowseBrandsCategories(): Brands {
  const { loadProductsCategories } = useProduct();
  // The timer covers the whole request. The boolean goes on unchanged, since useLoad, which gets
  // this function through useCategoryTree, expects a promise of one.
  const load = useCallback(async () => {
    startCustomTimer(customData.BrowseBrands);
    const isThere = await loadProductsCategories();
    stopCustomTimer(customData.BrowseBrands);
    return isThere;
  }, [loadProductsCategories]);
  const { categories, subCategories, loadState } = useCategoryTree(load);
  return { allCategories: categories, allSubCategories: subCategories, loadState };
}
