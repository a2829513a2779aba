/*
 * Builds the entries of the sub-category selector and cuts them into pages with getPerChunkData. A
 * store of snacks and beverages gets the entries of its category type. Any other gets the entry
 * for all products, then the highlighted ones, then the sub-categories, which entriesOnRoute fits
 * to the catalogue and the route type. Those sub-categories come from the products service or from
 * the product state, as isProductBff says.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { entriesOfCategory, entriesOnRoute } from '@/features/catalogue/categories/subCategoryEntries';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { GetAllProducts } from '@/features/catalogue/lists/categories';
import { checkIsSnacksAndBeverages, GetCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { SortSubCategory } from '@/features/catalogue/lists/sorting';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { Id, ProductFacts } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import { getPerChunkData } from '@/utils/lists';

import { useCategoryTree } from './useCategoryTree';

/** The pages of the selector above the catalogue; none while there are no products or no sub-categories. */
export function useSubCategoryPages(catalogue: readonly ProductFacts[], routeTypeId: Id, categoryType?: string | null) {
  const { API_SITE_ID: siteId } = useEnv();
  const { Translate: texts } = useTranslate();
  const { isProductBff, loadProductsCategories } = useProduct();
  const showsHighlighted = useFeatureIsOn(growthBookFeatureFlags.HIGHLIGHTED_SUBCATEGORY_DESIGN);
  // A hook may not be called conditionally, so it runs in both cases and gets no load where the
  // product state is the source.
  const { subCategories: ofService } = useCategoryTree(isProductBff ? loadProductsCategories : undefined);
  const storeType = useAppSelector(state => state.store.currentStore.userCategoryType);
  // The selector builds a new object each time. shallowEqual compares its fields, so the memo
  // below runs again only when one of them has changed.
  const lists = useAppSelector(
    ({ product }) => ({
      allSubCategories: product.allSubCategories,
      highlighted: product.allHighlightedSubCategories,
      snacksSubCategories: product.snacksSubCategories,
      beveragesSubCategories: product.beveragesSubCategories,
      categoriesSortOrder: product.categoriesSortOrder,
      allProductURL: product.allProductURL,
      snackProductImageURL: product.snackProductImageURL,
      beverageProductImageURL: product.beverageProductImageURL,
    }),
    shallowEqual,
  );

  return useMemo(() => {
    if (catalogue.length === 0) return [];
    if (checkIsSnacksAndBeverages(siteId, storeType))
      return getPerChunkData(entriesOfCategory(texts, lists, categoryType));

    const subCategories = isProductBff ? ofService : SortSubCategory(lists);
    // Without this check the entry for all products would make a page of its own.
    if (subCategories.length === 0) return [];
    // The highlighted part is false with the feature off and may be missing with it on. The empty
    // array covers both, as a spread into an array needs something iterable.
    const entries = [
      GetAllProducts(texts, lists, GetCategoryType(siteId, storeType)),
      ...((showsHighlighted && lists.highlighted) || []),
      ...subCategories,
    ];
    return getPerChunkData(entriesOnRoute(entries, catalogue, routeTypeId));
  }, [
    catalogue,
    routeTypeId,
    categoryType,
    siteId,
    storeType,
    texts,
    lists,
    isProductBff,
    ofService,
    showsHighlighted,
  ]);
}
