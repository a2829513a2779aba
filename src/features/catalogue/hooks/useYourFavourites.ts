/*
 * Lists the user's favourites with the catalogue's prices. The answer of the favourites request
 * picks products out of the priced catalogue, the chosen route and category types narrow them, and
 * `useFilterCycle` filters and sorts the rest. The two loads run apart and are reported apart, but
 * share one `loadState`.
 */
import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { useEnv } from '@/config/build';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import {
  checkIsSnacksAndBeverages,
  handleCategoryFilter,
  isSameCategoryType,
} from '@/features/catalogue/lists/categoryTypes';
import { filterFavorite } from '@/features/catalogue/lists/selection';
import { sortFavourites } from '@/features/catalogue/lists/sorting';
import { allOf } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

import { useProduct } from './loading/useProduct';
import { useBrowseProducts } from './useBrowseProducts';
import { useFilterCycle } from './useFilterCycle';
import { usePricedProducts } from './usePricedProducts';

/**
 * One shared array, so that the base list keeps its identity while there is no answer yet.
 */
const none: readonly { id: Id }[] = [];

/** Loads at first, and at each press on the tab. A failed load leaves the last answer. */
function useFavouritesAnswer() {
  const navigation = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>();
  const { getFavouriteProducts } = useProduct();
  const { data: favourites = none, isLoading, loadState, reload } = useLoad(getFavouriteProducts);
  useEffect(() => navigation.addListener('tabPress', reload), [navigation, reload]);
  return { favourites, isLoading, loadState };
}

/** For one store: the screen starts anew with another. */
export function useYourFavourites() {
  const { API_SITE_ID: siteId } = useEnv();
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const isMixed = useAppSelector(state => checkIsSnacksAndBeverages(siteId, state.store.currentStore.userCategoryType));
  const { selectedCategoryType, selectedRouteTypeId, handleSetSelectedCategoryType } = useProductCounter();
  const { catalogue, ...prices } = usePricedProducts();
  const { favourites, isLoading, loadState } = useFavouritesAnswer();

  // The route type is applied by `filterFavorite`. No route type is passed to
  // `handleCategoryFilter`, so outside Turkey, or without a chosen category type, that step
  // returns its input unchanged.
  const base = useMemo(
    () =>
      handleCategoryFilter(siteId, filterFavorite(catalogue, favourites, selectedRouteTypeId), selectedCategoryType),
    [siteId, catalogue, favourites, selectedRouteTypeId, selectedCategoryType],
  );
  // Upper case makes 'snack' and 'SNACK' the same list. As `isLoading` is part of the key, the
  // start and the end of a load each take the filter away.
  const listKey = JSON.stringify([selectedCategoryType?.toUpperCase(), selectedRouteTypeId, isLoading]);
  const { products, sheet } = useFilterCycle(base, sortFavourites, listKey);
  // Anything but beverages counts as snacks, also no choice at all. In a mixed store exactly one
  // of the two flags below is therefore true, and elsewhere neither is.
  const isBeverage = isSameCategoryType(selectedCategoryType, ProductsType.BEVERAGES);

  // `hasFavourites` looks at the list before filtering, so a filter that matches nothing is not
  // mistaken for having no favourites.
  return {
    favouriteProductList: products,
    hasFavourites: base.length > 0,
    sheet,
    permission,
    isLoading,
    isCatalogueLoading: prices.isLoading,
    loadState: allOf(loadState, prices.loadState),
    isBeveragesAndSnacks: isMixed,
    isBeveragesEnabled: isMixed && isBeverage,
    isSnacksEnabled: isMixed && !isBeverage,
    handleCategorySelection: handleSetSelectedCategoryType,
    browse: useBrowseProducts(),
  };
}
