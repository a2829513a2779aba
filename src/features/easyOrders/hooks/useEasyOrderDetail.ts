import { useCallback, useEffect, useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { stackViews, views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { singleTypeOf } from '@/features/catalogue/lists/categoryTypes';
import { easyOrderLines, orderableLines } from '@/features/easyOrders/easyOrderLines';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { isOtherCategory } from '@/features/suggestedOrder/press';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { ProductsType } from '@/pricing/basket/warehouses';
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
  const [ownStoreId] = useState(storeId);
  const [listed] = useState(() => (isOfSalesHistory ? undefined : getState().order.allOrders));
  const isOwn = storeId === ownStoreId;

  const load = useCallback(() => getDetails({ id }).then(page => page?.orders), [getDetails, id]);
  const { data: orders = listed, isLoading } = useLoad(isOwn && !listed ? load : undefined);
  useEffect(() => {
    if (!isOwn) GoBack();
  }, [isOwn, GoBack]);

  const order = isOwn ? orders?.find(one => String(one.id) === String(id)) : undefined;
  return { order, isLoading, isLoaded: !!orders };
}

export function useEasyOrderDetail(orderId: Id) {
  const { getState } = useAppStore();
  const { API_SITE_ID } = useEnv();
  const { RedirectToView } = useNavigate();
  const browse = useBrowseProducts();
  const { isShowSameCategoryPopup } = useLocalFeatureFlag();
  const { Order_EasyOrders: isOfSalesHistory, EasyOrder_UseAcceptedQuantity: usesAccepted } = useFeatureFlagHook();
  const { addPreviousOrderToCart } = useProductCounter();
  const { catalogue, ...prices } = usePricedProducts();
  const { order, isLoading, isLoaded } = usePastOrder(orderId, isOfSalesHistory);
  const [dialog, setDialog] = useState<'otherCategory' | { added: number }>();

  const lines = useMemo(() => easyOrderLines(order, catalogue, usesAccepted), [order, catalogue, usesAccepted]);
  const roundsUp = isOfSalesHistory && addFeatureForCountry(keysForFeatureAddition.easyOrderRoundOff, API_SITE_ID);
  const products = orderableLines(lines, roundsUp);
  const categoryType = order?.categoryType?.[0];
  const hide = () => setDialog(undefined);

  function add(newOrder: boolean) {
    addPreviousOrderToCart({ products, cartType: singleTypeOf(categoryType) ?? ProductsType.SNACKS, newOrder });
    setDialog({ added: GetTotal(products, 'quantity') });
  }

  return {
    lines,
    date: getFormattedDateString(isOfSalesHistory ? order?.deliveryDate : order?.orderDate),
    totalQuantity: GetTotal(
      lines.filter(({ quantity }) => quantity > 0),
      'quantity',
    ),
    isLoading: isLoading || prices.isLoading,
    isEmpty: isLoaded && prices.isLoaded && lines.length === 0,
    dialog,
    hide,
    showAddAllToBasketPopup() {
      if (products.length === 0) {
        setDialog({ added: 0 });
      } else if (isShowSameCategoryPopup && isOtherCategory(getState().productCart.cartType, categoryType)) {
        setDialog('otherCategory');
      } else {
        add(false);
        setUserDataBoolean('Easy Order Usage', true);
      }
    },
    startNewOrder: () => add(true),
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
