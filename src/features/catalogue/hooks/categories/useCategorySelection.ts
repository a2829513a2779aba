/*
 * Turns the choice of a route-type category into one of three courses: ask first, fill the basket
 * with the suggested order, or just select the category and open the catalogue.
 * handleCategorySelection gathers the facts and outcomeOfChoice decides. A category that needs the
 * question waits in local state until handleCategorySwitching takes it up or the modal is hidden.
 * The basket is given up in startAnew alone, which both the go-ahead and the fill go through.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { stackViews, views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { routeTypeOf } from '@/features/basket/lines/oneOrder';
import { type ChosenCategory, outcomeOfChoice } from '@/features/catalogue/categories/categoryChoice';
import { ALL_PRODUCTS } from '@/features/catalogue/categories/subCategoryEntries';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { useMexicoSuggestedOrder } from '@/features/suggestedOrder/hooks/useMexicoSuggestedOrder';
import { useSuggestedOrderBottomSheet } from '@/features/suggestedOrder/hooks/useSuggestedOrderBottomSheet';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Id } from '@/pricing/products/types';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** The store's route-type categories, which it loads when there are none. */
function useRouteTypeCategories() {
  const { loadAllCategories } = useProduct();
  const categories = useAppSelector(state => state.product.categoriesLoadedFromAPI);
  const hasSome = categories.length > 0;
  const { isLoading: isFetching, reload, loadState } = useLoad(hasSome ? undefined : loadAllCategories);
  // Categories in the state count as loaded whatever the last load came to, so a failed reload
  // does not take the list away.
  if (hasSome) return { categories, isFetching, loadState: 'loaded' as const };
  // Every store has some, so none is a failure too.
  return { categories, isFetching, loadState: loadState === 'loaded' ? { tryAgain: reload } : loadState };
}

/** The choice of a route-type category, and the question before it empties the basket. */
export function useCategorySelection(isComingFromHomePageBannerMexico = false) {
  const { getState } = useAppStore();
  const { API_SITE_ID: siteId } = useEnv();
  const { RedirectToView } = useNavigate();
  const { fetchSelectedBrandProducts } = useProduct();
  const { handleSetSelectedCategoryType, handleEmptyCart, addProducts } = useProductCounter();
  const { getSuggestedOrderByRouteTypeId } = useMexicoSuggestedOrder();
  const { show: showSheet, sheet } = useSuggestedOrderBottomSheet();
  const [waiting, setWaiting] = useState<ChosenCategory>();

  const select = ({ name, routeTypeId }: ChosenCategory) => handleSetSelectedCategoryType(name, { routeTypeId });
  const open = ({ name, routeTypeId }: ChosenCategory, screen: string = views.productCatalogue) =>
    RedirectToView(stackViews.orderTab, {
      screen: views.productCatalogueView,
      params: { screen, routeTypeId, routeTypeName: name },
    });

  /** Gives the basket up for another category, whose suggested order takes its place if it has one. */
  function startAnew(chosen: ChosenCategory, initialRouteName?: string) {
    const products = getSuggestedOrderByRouteTypeId(chosen.routeTypeId)?.order.items;
    fetchSelectedBrandProducts(ALL_PRODUCTS);
    select(chosen);
    // Without a suggested order, or for a user from the banner, the basket is emptied and the
    // catalogue opens. Otherwise the suggested products replace the lines and the sheet appears
    // instead. An empty list of items is not undefined, so it takes the second way.
    if (!products || isComingFromHomePageBannerMexico) {
      handleEmptyCart();
      return open(chosen, initialRouteName);
    }
    addProducts({ products, replaces: true, isSuggestedOrder: true });
    showSheet();
  }

  return {
    ...useRouteTypeCategories(),
    sheet,
    switchingCategoryModal: { visible: waiting !== undefined, selectedCategory: waiting },
    hideSwitchingCategoryModal: () => setWaiting(undefined),

    handleCategorySelection(routeTypeId: Id, name: string, initialRouteName?: string) {
      const chosen = { routeTypeId, name };
      // Read from the store at the moment of the choice, so the decision rests on the basket as it
      // is then and not as it was at the last render.
      const { productsData } = getState().productCart;
      // With lines of route type "1", a choice of "1" gives "chosen" and one of "2" gives "other".
      // For an empty basket this value is passed over in favour of "none".
      const heldBy = routeTypeOf(productsData) === routeTypeId ? 'chosen' : 'other';
      const outcome = outcomeOfChoice({
        basketOf: productsData.length > 0 ? heldBy : 'none',
        hasSuggestedOrder: getSuggestedOrderByRouteTypeId(routeTypeId) !== undefined,
        asksBeforeSwitch: !removeFeatureFromCountry(keysForFeatureRemoval.switchingCategoryModal, siteId),
        isFromBanner: isComingFromHomePageBannerMexico,
      });
      // Nothing but the waiting category changes here: selection, basket and screen stay as they
      // are if the user declines.
      if (outcome === 'ask') {
        setWaiting(chosen);
        return;
      }
      if (outcome === 'fillWithSuggestedOrder') return startAnew(chosen, initialRouteName);
      select(chosen);
      open(chosen, initialRouteName);
    },

    /** The go-ahead for the category that waits. */
    handleCategorySwitching(initialRouteName?: string) {
      if (!waiting) return;
      // This closes the modal. The constant of this render still holds the category for the next
      // line.
      setWaiting(undefined);
      startAnew(waiting, initialRouteName);
    },
  };
}
