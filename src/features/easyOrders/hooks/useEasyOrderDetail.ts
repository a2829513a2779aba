/*
 * Turns one past order into lines at today's prices and puts them into the basket on request. The
 * order comes from the orders already in the state or from a request, `easyOrderLines` joins it
 * with the priced catalogue, and `orderableLines` leaves what `add` hands to the basket. The
 * outcome of `add` is kept in `dialog`, which the screen shows.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { stackViews, views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { Conflict } from '@/features/basket/lines/oneOrder';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { easyOrderLines, orderableLines } from '@/features/easyOrders/easyOrderLines';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { allOf } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Id } from '@/pricing/products/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { setUserDataBoolean } from '@/state/instrumentation';
import { getFormattedDateString } from '@/utils/dates';
import { GetTotal } from '@/utils/decimals';

/** The order, as long as its store is the current one. With another store the screen goes back to the list. */
function usePastOrder(id: Id, isOfSalesHistory: boolean) {
  const { getState } = useAppStore();
  const { GoBack } = useNavigate();
  const { getSalesHistoryOrderDetails: getDetails } = useOrder();
  const storeId = useAppSelector(currentStoreId);
  // The setter is left out, so this stays the store of the first render and `isOwn` turns false
  // once another store is selected.
  const [ownStoreId] = useState(storeId);
  // Read once and not subscribed to, so later changes of the list do not swap the order under the
  // open screen. When it is there, no request is made.
  const [listed] = useState(() => (isOfSalesHistory ? undefined : getState().order.allOrders));
  const isOwn = storeId === ownStoreId;

  const load = useCallback(() => getDetails({ id }).then(page => page?.orders), [getDetails, id]);
  const { data: orders = listed, isLoading, loadState } = useLoad(isOwn && !listed ? load : undefined);
  useEffect(() => {
    if (!isOwn) GoBack();
  }, [isOwn, GoBack]);

  // Ids are compared as text, so 7 finds '7'. With another store the order is gone in the same
  // render, before the effect leaves the screen.
  const order = isOwn ? orders?.find(one => String(one.id) === String(id)) : undefined;
  // Listed orders need no load, so having orders counts as loaded whatever `useLoad` reports.
  return { order, isLoading, loadState: orders ? 'loaded' : loadState } as const;
}

export function useEasyOrderDetail(orderId: Id) {
  const { API_SITE_ID } = useEnv();
  const { RedirectToView } = useNavigate();
  const browse = useBrowseProducts();
  const { Order_EasyOrders: isOfSalesHistory, EasyOrder_UseAcceptedQuantity: usesAccepted } = useFeatureFlagHook();
  const { addProducts } = useProductCounter();
  const { catalogue, ...prices } = usePricedProducts();
  const { order, isLoading, loadState } = usePastOrder(orderId, isOfSalesHistory);
  const [dialog, setDialog] = useState<{ conflict: Conflict } | { added: number }>();

  const lines = useMemo(() => easyOrderLines(order, catalogue, usesAccepted), [order, catalogue, usesAccepted]);
  // Rounding up needs both the sales history and the country's feature; otherwise 2.4 goes in as 2
  // and 0.4 not at all.
  const roundsUp = isOfSalesHistory && addFeatureForCountry(keysForFeatureAddition.easyOrderRoundOff, API_SITE_ID);
  const products = orderableLines(lines, roundsUp);
  const hide = () => setDialog(undefined);

  function add(replaces: boolean) {
    const fit = addProducts({ products, replaces });
    // Counts what `addProducts` returned, not what was passed in.
    setDialog(fit.kind === 'asks' ? { conflict: fit.about } : { added: GetTotal([...fit.products], 'quantity') });
    // False for a conflict and also when nothing was added, though the second still sets `dialog`,
    // with a count of 0.
    return fit.kind === 'fits' && fit.products.length > 0;
  }

  // `totalQuantity` is taken from the shown quantities, before they are rounded for the basket, so
  // it can differ from the count in the dialog.
  return {
    lines,
    date: getFormattedDateString(isOfSalesHistory ? order?.deliveryDate : order?.orderDate),
    totalQuantity: GetTotal(
      lines.filter(({ quantity }) => quantity > 0),
      'quantity',
    ),
    isLoading: isLoading || prices.isLoading,
    loadState: allOf(loadState, prices.loadState),
    dialog,
    hide,
    showAddAllToBasketPopup() {
      // The second tap of a double one comes before the popup covers the button.
      if (!dialog && add(false)) setUserDataBoolean('Easy Order Usage', true);
    },
    // Answers the conflict, so it must work while `dialog` is set and does not check it as the
    // first tap does. The new outcome takes the place of the question.
    startNewOrder: () => void add(true),
    goToBasket() {
      hide();
      RedirectToView(stackViews.basketTab, { screen: views.basket });
    },
    redirectToAllProducts() {
      hide();
      browse();
    },
  };
}
