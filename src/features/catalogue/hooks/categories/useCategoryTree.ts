/*
 * Hands a load to useLoad and reads the category tree from the state, but lets it through only if
 * it was stored for the current store. The load state is passed on either way.
 */
import type { Category, SubCategory } from '@/features/catalogue/types';
import { useLoad } from '@/hooks/loading/useLoad';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

/**
 * Shared constants keep the empty lists identical between renders, so memos that depend on them do
 * not run again.
 */
const noCategories: Category[] = [];
const noSubCategories: SubCategory[] = [];

/** The current store's categories of the products service. */
export function useCategoryTree(load: (() => Promise<boolean>) | undefined) {
  const { loadState } = useLoad(load);
  const isCurrent = useAppSelector(state => state.productCategories.storeId === currentStoreId(state));
  const categories = useAppSelector(state => state.productCategories.categories);
  const subCategories = useAppSelector(state => state.productCategories.subCategories);

  return isCurrent
    ? { categories, subCategories, loadState }
    : { categories: noCategories, subCategories: noSubCategories, loadState };
}
