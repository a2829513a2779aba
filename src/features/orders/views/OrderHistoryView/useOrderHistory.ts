import { useState } from 'react';

import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { historyGroups } from '@/features/orders/history/list/historyGroups';
import { firstTabOf, historyList, isCE } from '@/features/orders/history/list/historyList';
import { countsForWeeks, orderWeeks } from '@/features/orders/history/list/orderWeeks';
import { useOrderPages } from '@/features/orders/hooks/useOrderPages';
import type { HistoryTab, OrderRecord } from '@/features/orders/types';
import { Sorting } from '@/filters/sorting';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { useHistoryFilter } from './useHistoryFilter';

/** The rows that the chart is worked out from. It keeps them while the list's own say nothing of the last weeks. */
function useChartedOrders(orders: readonly OrderRecord[], isOldestFirst: boolean) {
  const [charted, setCharted] = useState<readonly OrderRecord[]>([]);
  if (orders !== charted && !isOldestFirst && orders.some(countsForWeeks)) setCharted(orders);
  return charted;
}

/** `permission` is what the screen was opened with. */
export function useOrderHistory(permission?: string) {
  const { API_SITE_ID } = useEnv();
  const features = useLocalFeatureFlag();
  const { OrderHistory_YourOrders_Tabs, OrderHistory_Filter_ReturnOrders } = useFeatureFlagHook();
  const storeType = useAppSelector(state => state.store.storeType);
  const showOverlay = useAppSelector(state => state.overlay.showOverlay);
  const calendar = useDateTime();
  const texts = useTranslate();
  const setting = { features, OrderHistory_YourOrders_Tabs, OrderHistory_Filter_ReturnOrders, storeType, permission };

  const [selectedTab, setSelectedTab] = useState(firstTabOf(setting));
  const { applied, startOver, ...filter } = useHistoryFilter(historyGroups(setting, selectedTab, API_SITE_ID, texts));
  const list = historyList(setting, selectedTab, applied, calendar);
  const pages = useOrderPages(list);
  const charted = useChartedOrders(pages.orders, list.query.sortBy === Sorting.ASC);

  return {
    ...pages,
    ...filter,
    /** The overlay tells of trouble; a spinner behind it would tell of none. */
    showsSpinner: pages.isLoading && !showOverlay,
    showsTabs: !!OrderHistory_YourOrders_Tabs && !isCE(permission) && !features.isMexico,
    selectedTab,
    onTabSelect(tab: HistoryTab) {
      startOver();
      setSelectedTab(tab);
    },
    // Without a good answer its zeros would be made up.
    weeks:
      features.isMexico && (pages.loadState === 'loaded' || charted.length > 0)
        ? orderWeeks(charted, calendar.dateTime())
        : undefined,
  };
}
