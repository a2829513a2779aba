import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';

import { useEnv } from '@/config/build';
import { stackViews, views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { SuggestedOrderLine } from '@/features/basket/types';
import { checkIsSnacksAndBeverages, singleTypeOf } from '@/features/catalogue/lists/categoryTypes';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { recorder } from '@/platform/recorder';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useSuggestedAddition } from './useSuggestedAddition';

/** The page on which the listed lines are edited and added. Edited quantities last as long as the visit. */
export function useSuggestedOrders(listed: readonly SuggestedOrderLine[]) {
  const { getState } = useAppStore();
  const { API_SITE_ID: siteId } = useEnv();
  const { RedirectToView } = useNavigate();
  const counter = useProductCounter();
  const { handleResetSuggestedOrderCart: reset, handleSetSelectedCategoryType: selectCategory } = counter;
  const addition = useSuggestedAddition(reset);
  const isMixed = useAppSelector(state => checkIsSnacksAndBeverages(siteId, state.store.currentStore.userCategoryType));

  useEffect(() => {
    recorder.event('order_view_load', { type: 'suggested' });
  }, []);
  useLayoutEffect(() => {
    // A restart leaves the totals without the chosen route type, so that they would count the lines of all.
    const { selectedCategoryType, selectedRouteTypeId: routeTypeId } = getState().product;
    selectCategory(selectedCategoryType, { routeTypeId });
  }, [getState, selectCategory]);
  useFocusEffect(
    useCallback(() => {
      // A banner may have left the totals of the other category.
      reset();
      return reset;
    }, [reset]),
  );

  function showAddAllToBasketPopup() {
    const ids = new Set(listed.map(({ id }) => id));
    const lines = getState().productCart.extraData.soWithQuantity.filter(
      ({ id, quantity }) => ids.has(id) && quantity > 0,
    );
    if (lines.length > 0) addition.addOnce(lines, totals => addition.report('SOExpressOrder', totals));
  }

  return {
    dialogs: addition.dialogs,
    isBeveragesAndSnacks: isMixed,
    singleType: singleTypeOf(counter.selectedCategoryType),
    handleCategorySelection: selectCategory,
    showAddAllToBasketPopup,
    onBrowseHistory() {
      recorder.event('repeat_previous_order', {});
      RedirectToView(stackViews.orderTab, { screen: views.easyOrders, params: { showBackButton: false } });
    },
  };
}
