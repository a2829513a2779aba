/*
 * Gives a page its suggested lines, filtered to the chosen category and route type and sorted by
 * rank. The lines live in the store and may still have to be built there for the category that is
 * browsed. While they are due, the hook reports loading and, once the page has focus and the
 * products have loaded, dispatches the build. The new lines then come back through the selectors.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';

import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useProductLoader } from '@/features/catalogue/hooks/loading/useProductLoader';
import { GetCategoryType, handleCategoryFilter, isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { awaitsProcessing, processIfDue } from '@/features/suggestedOrder/processing';
import { ProductsType } from '@/pricing/basket/warehouses';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { sortByRank } from '@/utils/lists';

/** The suggested lines of what the user browses, by rank. They are built when the page is in view and needs them. */
export function useEasyOrderSuggestedOrder() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { API_SITE_ID: siteId } = useEnv();
  const { isTurkey } = useLocalFeatureFlag();
  const { isLoading } = useProductLoader();
  const isEnabled = useAppSelector(state =>
    state.global.contentDataWithToken.some(({ tags }) => tags.includes(ContentTag.SUGGESTED_ORDER)),
  );
  const lines = useAppSelector(state => state.productCart.extraData.suggestedOrder);
  const categoryType = useAppSelector(({ product, store }) =>
    GetCategoryType(siteId, store.currentStore.userCategoryType, product.selectedCategoryType),
  );
  const routeTypeId = useAppSelector(state => state.product.selectedRouteTypeId);

  // A new object on each render, which is why the effect below takes no dependency list.
  const wanted = { isTurkey, isBeverage: isSameCategoryType(categoryType, ProductsType.BEVERAGES) };
  const isDue = useAppSelector(state => awaitsProcessing(state.productCart, wanted));
  // Runs after each render, and `isDue` keeps it from dispatching again once the lines are built.
  // As a layout effect it acts before the screen is painted.
  useLayoutEffect(() => {
    if (isDue && isFocused && !isLoading) dispatch(processIfDue(wanted));
  });

  const suggestedOrder = useMemo(
    () => sortByRank(handleCategoryFilter(siteId, lines, categoryType, true, { routeTypeId })),
    [siteId, lines, categoryType, routeTypeId],
  );
  // Lines that are still due count as loading, so a page doesn't take a list that is yet to be
  // built for an empty one.
  return { isEnabled, isLoading: isLoading || isDue, suggestedOrder };
}
