import { useEffect } from 'react';

import type { Category, SubCategory } from '@/features/catalogue/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

const noCategories: Category[] = [];
const noSubCategories: SubCategory[] = [];

/** The current store's categories of the products service. `load` is called at first, and whenever it changes. */
export function useCategoryTree(load: (() => Promise<unknown>) | undefined) {
  const isCurrent = useAppSelector(state => state.productCategories.storeId === currentStoreId(state));
  const categories = useAppSelector(state => state.productCategories.categories);
  const subCategories = useAppSelector(state => state.productCategories.subCategories);

  useEffect(() => {
    load?.();
  }, [load]);

  return isCurrent ? { categories, subCategories } : { categories: noCategories, subCategories: noSubCategories };
}
