/*
 * Builds the query for past orders from feature flags and the applied filter, has `useOrderPages`
 * load it, and returns the orders together with the state of the filter sheet. For Mexico the
 * loaded orders are narrowed to the selected route type on the device, after loading.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { ORDER_MODE, ORDER_STATUS, orderbatchSize } from '@/config/codes/orderVocabulary';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useOrderPages } from '@/features/orders/hooks/useOrderPages';
import type { OrderList } from '@/features/orders/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { recorder } from '@/platform/recorder';
import { useAppSelector } from '@/state/hooks';

import { useEasyOrderFilter } from './useEasyOrderFilter';

/** The past orders that can be ordered again. They are loaded anew each time the list comes into view. */
export function useEasyOrder() {
  const isFocused = useIsFocused();
  const flags = useFeatureFlagHook();
  const { isMexico } = useLocalFeatureFlag();
  const routeTypeId = useAppSelector(state => state.product.selectedRouteTypeId);
  // `request` and `showings` drive the loading here; the rest of the filter is passed on to the
  // screen.
  const { request, showings, ...filter } = useEasyOrderFilter();

  // Recorded once per mount, not at each return to the list.
  useEffect(() => {
    recorder.event('order_view_load', { type: 'easy' });
  }, []);

  const query = { limit: orderbatchSize, sortBy: request.sortBy ?? 'desc', from: request.from, till: request.till };
  const orderType = flags.EasyOrder_OrderModeAll ? ORDER_MODE.ALL : ORDER_MODE.ONLINE;
  const status = String(flags.EasyOrder_OrderRequestStatus || ORDER_STATUS.DELIVERED);
  const list: OrderList = flags.Order_EasyOrders
    ? { source: 'salesHistory', query: { ...query, enableReturn: false } }
    : { source: 'orderList', query: { ...query, orderType, status } };
  // Out of view no list is asked for. `showings` rises with each Show results, so the list differs
  // from the last one even when the query is equal.
  const { orders, orderCount, loadMore, isLoading, loadState, dataLoading } = useOrderPages(
    isFocused ? { ...list, revision: showings } : undefined,
  );

  // The comparison is strict, so 1 and '1' count as different route types.
  const ordersList = useMemo(
    () => (isMexico ? orders.filter(order => order.routeTypeId === routeTypeId) : orders),
    [isMexico, orders, routeTypeId],
  );
  return {
    ...filter,
    ordersList,
    isLoading,
    dataLoading,
    loadState,
    // Mexico lists what the first page holds of the selected route type.
    orderCount: isMexico ? ordersList.length : orderCount,
    loadMore: isMexico ? undefined : loadMore,
  };
}
