/*
 * Builds the product list of a catalogue screen from the route type and sub-category it was opened
 * with. The catalogue is narrowed to a base list by route type, selected sub-category and category
 * type, and `useFilterCycle` then filters and sorts that base. One string, `opening`, identifies
 * the arrival: it drives both the starting selection and the short spinner. The selected id goes
 * back into the base list, so a press on a sub-category yields a new base and a new list key.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { isContractualBannerVisible } from '@/features/catalogue/cards/contractualDiscount';
import { ALL_PRODUCTS, SWAP } from '@/features/catalogue/categories/subCategoryEntries';
import { checkIsSnacksAndBeverages } from '@/features/catalogue/lists/categoryTypes';
import { getProductsByRouteTypeIdAndSubCategoryId } from '@/features/catalogue/lists/selection';
import { GetSortedProducts } from '@/features/catalogue/lists/sorting';
import { recorder } from '@/platform/recorder';
import type { Id } from '@/pricing/products/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';

import { useSubCategoryPages } from './categories/useSubCategoryPages';
import { useFilterCycle } from './useFilterCycle';
import { usePricedProducts } from './usePricedProducts';

const SELECTOR_SPINNER_MS = 700;

interface Arrival {
  isFocused: boolean;
  routeTypeId?: Id;
  subCategoryId?: Id;
}

/** Starts at `first` with each new `opening`, and at all products in another store. */
function useSelection(opening: string, first: Id) {
  const storeId = useAppSelector(currentStoreId);
  const [held, setHeld] = useState({ opening, storeId, id: first });
  // The store is compared first, so when store and opening change in the same render, all products
  // wins over `first`. Each branch stores the values it compared, which ends the re-rendering that
  // a state change during render sets off.
  if (held.storeId !== storeId) setHeld({ opening, storeId, id: ALL_PRODUCTS });
  else if (held.opening !== opening) setHeld({ opening, storeId, id: first });
  const select = useCallback((id: Id) => setHeld(last => ({ ...last, id })), []);
  return { storeId, selectedId: held.id, select };
}

/** True for a moment after each new `opening`. */
function useShortSpinner(opening: string, isWanted: boolean) {
  // Holds the opening whose time has run out, not a flag. A new opening therefore differs at once
  // and shows the spinner in its very first render, with nothing to reset; a timer still running
  // for the previous opening is cleared.
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setSettled(opening), SELECTOR_SPINNER_MS);
    return () => clearTimeout(timer);
  }, [opening, isWanted]);
  return isWanted && settled !== opening;
}

export function useProductCatalogue({ isFocused, routeTypeId = 0, subCategoryId = ALL_PRODUCTS }: Arrival) {
  const { API_SITE_ID: siteId } = useEnv();
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const isMixed = useAppSelector(state => checkIsSnacksAndBeverages(siteId, state.store.currentStore.userCategoryType));
  // Lower case is what the swap below compares with. Outside a mixed store this is null, whatever
  // type the state holds.
  const categoryType = useAppSelector(state => (isMixed ? state.product.selectedCategoryType?.toLowerCase() : null));
  const { handleSetSelectedCategoryType } = useProductCounter();
  const { catalogue, isLoading: isProductListLoading, loadState } = usePricedProducts();

  const opening = JSON.stringify([routeTypeId, subCategoryId, categoryType]);
  const { storeId, selectedId, select } = useSelection(opening, isMixed ? ALL_PRODUCTS : subCategoryId);
  const isLoading = useShortSpinner(opening, isMixed || subCategoryId !== ALL_PRODUCTS);
  const allSubCategories = useSubCategoryPages(catalogue, routeTypeId, categoryType);

  // Memoised because `useFilterCycle` needs a list that keeps its identity while nothing changes.
  const base = useMemo(() => {
    startCustomTimer(customData.ProductCatalogue);
    const listed = getProductsByRouteTypeIdAndSubCategoryId(catalogue, routeTypeId, selectedId, categoryType);
    stopCustomTimer(customData.ProductCatalogue);
    return listed;
  }, [catalogue, routeTypeId, selectedId, categoryType]);
  // Leaving the screen, or coming back to it, takes the filter away too.
  const listKey = JSON.stringify([opening, storeId, selectedId, isFocused]);
  const { products, sheet } = useFilterCycle(base, GetSortedProducts, listKey);

  const onSubCategoryChange = useCallback(
    (id: Id) => {
      // The swap entry is no sub-category and is never selected. It turns 'snack' into 'beverage'
      // and anything else, also no type, into 'snack'. The changed type alters `opening`, which
      // puts the selection back to all products.
      if (id === SWAP) {
        handleSetSelectedCategoryType(categoryType === 'snack' ? 'beverage' : 'snack');
        return;
      }
      recorder.event('express_order', {});
      select(id);
    },
    [categoryType, handleSetSelectedCategoryType, select],
  );

  return {
    selectedSubCategoryProducts: products,
    allSubCategories,
    selectedSubCategoryId: selectedId,
    isLoading,
    isProductListLoading,
    loadState,
    hasContractualDiscounts: useMemo(() => isContractualBannerVisible(products, siteId), [products, siteId]),
    permission,
    sheet,
    onSubCategoryChange,
  };
}
