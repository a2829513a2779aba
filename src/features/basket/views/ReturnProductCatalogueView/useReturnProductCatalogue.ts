import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';

import { API } from '@/api/callParams';
import { views } from '@/config/routes/views';
import { useFilterCycle } from '@/features/catalogue/hooks/useFilterCycle';
import { GetAllProducts } from '@/features/catalogue/lists/categories';
import { getProductsBySubCategoryId } from '@/features/catalogue/lists/selection';
import { GetSortedProducts, SortSubCategoryForReturn } from '@/features/catalogue/lists/sorting';
import { getProductReturnsAction } from '@/features/catalogue/products/sideLists';
import type { SubCategory } from '@/features/catalogue/types';
import { useReduxApi, useTranslate } from '@/hooks';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getPerChunkData } from '@/utils/lists';

interface Returnable {
  products: OrderProduct[];
  subCategoryData: SubCategory[];
}

const nothing: Returnable = { products: [], subCategoryData: [] };
const ALL_PRODUCTS = 0;

/** Loads once. The prices are those of one store: with another one the screen gives way to the basket. */
function useReturnable() {
  const { getState } = useAppStore();
  const navigation = useNavigation();
  const api = useReduxApi();
  const [firstApi] = useState(api);
  const [returnable, setReturnable] = useState<Returnable>();
  const isSameStore = api === firstApi;

  useEffect(() => {
    const productsData = getState().productCart.extraData.formattedProducts.flatMap(
      ({ returnProduct }) => returnProduct ?? [],
    );
    firstApi
      .dispatchApi(getProductReturnsAction, { productsData, type: API.WithAPI })
      .then(loaded => setReturnable(loaded ?? nothing));
  }, [firstApi, getState]);

  // Within this tab's stack alone: the store can be changed on another tab, which must stay in front.
  useEffect(() => {
    if (!isSameStore) navigation.dispatch(StackActions.popTo(views.basket));
  }, [isSameStore, navigation]);

  return isSameStore ? returnable : nothing;
}

export function useReturnProductCatalogue() {
  const { Translate } = useTranslate();
  const returnable = useReturnable();
  const { products: all, subCategoryData } = returnable ?? nothing;
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const categoriesSortOrder = useAppSelector(state => state.product.categoriesSortOrder);
  const allProductURL = useAppSelector(state => state.product.allProductURL);
  const [selectedSubCategoryId, onSubCategoryChange] = useState<Id>(ALL_PRODUCTS);

  const allSubCategories = useMemo(() => {
    if (subCategoryData.length === 0) return [];
    const sorted = SortSubCategoryForReturn({ categoriesSortOrder }, subCategoryData);
    return getPerChunkData([GetAllProducts(Translate, { allProductURL }), ...sorted]);
  }, [subCategoryData, categoriesSortOrder, allProductURL, Translate]);

  const chosen = useMemo(() => getProductsBySubCategoryId(all, selectedSubCategoryId), [all, selectedSubCategoryId]);
  const { products, sheet } = useFilterCycle(chosen, GetSortedProducts, selectedSubCategoryId);

  return {
    isDataLoading: !returnable,
    allSubCategories,
    selectedSubCategoryId,
    onSubCategoryChange,
    products,
    sheet,
    permission,
  };
}
