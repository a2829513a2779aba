/*
 * Gets the order for the detail screen, from the store if it is listed there and otherwise by a
 * request. The choice between the two is made in a state initialiser on the first render. useLoad
 * receives the resulting loader, and whichever source has the order supplies orderDetail.
 */
import { useState } from 'react';

import { ORDER_MODE } from '@/config/codes/orderVocabulary';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { preparedOrder } from '@/features/orders/history/detail/preparedOrder';
import { isOnDeliveredTab } from '@/features/orders/history/list/orderRow';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { useOrderSetting } from '@/features/orders/hooks/useOrderSetting';
import type { OrderRecord } from '@/features/orders/types';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppStore } from '@/state/hooks';

/** Finds the order once: later changes of the lists leave it as it is shown. */
export function useOrderContent({ orderId, user_permissions, selectedTab }: RouteParameters['OrderDetail']) {
  const { getState } = useAppStore();
  const { getSalesHistoryOrderDetails } = useOrder();
  const setting = useOrderSetting(selectedTab, user_permissions);

  function orderAmong(orders: readonly OrderRecord[] | null | undefined) {
    const order = orders?.find(({ id }) => id === orderId);
    return order && preparedOrder(order, getState().productCart.extraData.products);
  }

  // Has to come after `setting`, which the initialiser reads to decide whether allOrders may be
  // searched.
  const [{ listed, load }] = useState(() => {
    const { allOrders, salesHistory } = getState().order;
    const listed = isOnDeliveredTab(setting) ? undefined : orderAmong(allOrders);
    // The sales history lists its orders without their lines, and for some stores it fills the online tab too.
    const isOfSales = selectedTab !== ORDER_MODE.ONLINE || salesHistory.some(({ id }) => id === orderId);
    // No loader is made for a missing or zero id, nor for an online order that neither list holds,
    // so `load` is then undefined. With orderId 7 on the online tab, absent from allOrders but
    // present in salesHistory, the request is made.
    if (listed || !isOfSales || !orderId) return { listed };
    return {
      async load() {
        const page = await getSalesHistoryOrderDetails({ id: orderId });
        // A falsy page is passed on as it is. A page without this id gives an undefined order, and
        // the view shows its empty state.
        return page && { order: orderAmong(page.orders) };
      },
    };
  });
  const { data, ...loading } = useLoad(load);
  return { orderDetail: listed ?? data?.order, ...loading, setting };
}
