/*
 * Builds the state of the returns screen from two sources: the ids that the service allows to be
 * returned, and the priced catalogue that holds the products themselves. useReturnable joins them
 * and leaves the screen when the store changes. useReturnProductCatalogue then narrows the joined
 * list by sub-category and passes it to the filter cycle, whose result is what the cards show.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { views } from '@/config/routes/views';
import { useFilterCycle } from '@/features/catalogue/hooks/useFilterCycle';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { allSubCategoriesOf, GetAllProducts } from '@/features/catalogue/lists/categories';
import { filterProductsByKey, getProductsBySubCategoryId } from '@/features/catalogue/lists/selection';
import { GetSortedProducts, SortSubCategoryForReturn } from '@/features/catalogue/lists/sorting';
import { getProductReturnsAction } from '@/features/catalogue/products/sideLists';
import { useReduxApi, useTranslate } from '@/hooks';
import { allOf } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import { getPerChunkData } from '@/utils/lists';

/**
 * One shared array, so the list keeps its identity when the catalogue changes before the ids have
 * come.
 */
const nothing: OrderProduct[] = [];
const ALL_PRODUCTS = 0;

/**
 * The products that may be returned, at the catalogue's latest prices. They are those of one store: with another one
 * the screen gives way to the basket.
 */
function useReturnable() {
  const navigation = useNavigation();
  const api = useReduxApi();
  // State keeps the api object of the first render; when useReduxApi later gives a different one,
  // the store counts as changed.
  const [firstApi] = useState(api);
  const isSameStore = api === firstApi;
  const load = useCallback(() => firstApi.dispatchApi(getProductReturnsAction, {}), [firstApi]);
  // After a change of store useLoad gets no loader, so the first store's ids are not requested
  // again while the screen closes.
  const { data: ids, isLoading, loadState } = useLoad(isSameStore ? load : undefined);
  const { catalogue, ...prices } = usePricedProducts();
  // A catalogue entry without a returnProduct becomes an empty array, which flatMap drops. The ids
  // are compared with externalId, not id: x-cola finds the product whose id is cola.
  const products = useMemo(
    () =>
      ids
        ? filterProductsByKey(
            catalogue.flatMap(({ returnProduct }) => returnProduct ?? []),
            'externalId',
            ids,
          )
        : nothing,
    [catalogue, ids],
  );

  // Within this tab's stack alone: the store can be changed on another tab, which must stay in front.
  useEffect(() => {
    if (!isSameStore) navigation.dispatch(StackActions.popTo(views.basket));
  }, [isSameStore, navigation]);

  // Both sources must be there: ids without prices still count as loading.
  return { products, isLoading: isLoading || prices.isLoading, loadState: allOf(loadState, prices.loadState) };
}

export function useReturnProductCatalogue() {
  const { Translate } = useTranslate();
  const { products: all, isLoading, loadState } = useReturnable();
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const categoriesSortOrder = useAppSelector(state => state.product.categoriesSortOrder);
  const allProductURL = useAppSelector(state => state.product.allProductURL);
  const [selectedSubCategoryId, onSubCategoryChange] = useState<Id>(ALL_PRODUCTS);

  // With no products the result is empty, without even the all-products entry, and the heading
  // hides its row. Otherwise that entry is put in after sorting, so it stays first whatever the
  // sort order, and the chunks are cut last.
  const allSubCategories = useMemo(() => {
    const subCategories = allSubCategoriesOf(all);
    if (subCategories.length === 0) return [];
    const sorted = SortSubCategoryForReturn({ categoriesSortOrder }, subCategories);
    return getPerChunkData([GetAllProducts(Translate, { allProductURL }), ...sorted]);
  }, [all, categoriesSortOrder, allProductURL, Translate]);

  // The sub-category is applied before the filters, so the filter cycle works on the chosen
  // products alone.
  const chosen = useMemo(() => getProductsBySubCategoryId(all, selectedSubCategoryId), [all, selectedSubCategoryId]);
  // What is handed back need not be in stock.
  const { products, sheet } = useFilterCycle(chosen, GetSortedProducts, selectedSubCategoryId, true);

  return {
    isDataLoading: isLoading,
    loadState,
    allSubCategories,
    selectedSubCategoryId,
    onSubCategoryChange,
    products,
    sheet,
    permission,
  };
}
