import { ORDER_MODE, ORDER_STATUS, orderbatchSize } from '@/config/codes/orderVocabulary';
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { permissions } from '@/config/constants/stores';
import type { FeatureFlags } from '@/config/flags/featureFlags';
import type { HistoryTab, OrderList } from '@/features/orders/types';
import type { FilterGroup } from '@/filters/filterTypes';
import { Sorting } from '@/filters/sorting';

import { createHistoryFilterRequest, type HistoryRequest } from './historyFilters';

/** What decides which orders the history lists, beside the user's choices. */
export interface HistorySetting {
  features: FeatureFlags;
  OrderHistory_YourOrders_Tabs?: boolean;
  OrderHistory_Filter_ReturnOrders?: boolean;
  /** The current store's permission. */
  storeType?: string;
  /** What the screen was told of it; notifications and banners tell nothing. */
  permission?: string;
}

interface HistoryList extends OrderList {
  tab: HistoryTab;
}

type Calendar = Parameters<typeof createHistoryFilterRequest>[0]['dateTimeFunc'];

export const isCE = (permission: string | undefined) => MatchPermissionRoles([permissions.CE], permission);

export function firstTabOf({ features, storeType }: HistorySetting): HistoryTab {
  if (!features.showOfflineOrdersInVoice && !isCE(storeType)) return ORDER_MODE.ONLINE;
  return features.isReturnOrder ? ORDER_STATUS.RETURN : ORDER_STATUS.DELIVERED;
}

const listsSales = ({ features, OrderHistory_YourOrders_Tabs, storeType }: HistorySetting, tab: HistoryTab) =>
  (OrderHistory_YourOrders_Tabs && tab === ORDER_STATUS.DELIVERED) ||
  features.showOfflineOrdersInVoice ||
  (features.isSalesHistory && isCE(storeType));

function usualTypes({ features, OrderHistory_Filter_ReturnOrders, permission }: HistorySetting): HistoryRequest {
  if (features.allowAllOrderTypeHistoryFilter) return { orderType: ORDER_MODE.ALL };
  if (OrderHistory_Filter_ReturnOrders) return { status: ORDER_STATUS.RETURN, orderType: ORDER_MODE.ALL };
  return { orderType: isCE(permission) ? ORDER_MODE.OFFLINE : ORDER_MODE.ONLINE };
}

/** The kinds of order that a tab lists before any choice. */
export const openingTypes = (setting: HistorySetting, tab: HistoryTab): HistoryRequest => ({
  ...usualTypes(setting),
  ...(listsSales(setting, tab) && { orderType: undefined }),
});

function hasNoChoice(group: FilterGroup, { isNotSelectedOrderTypeByDefault }: FeatureFlags): boolean {
  if (group.type === 'checkbox') return !group.list.some(box => box.isSelected);
  // Where no kind is chosen at first, that lists them all.
  return (
    group.type === 'radio' && group.feature === 'filter' && group.selected === -1 && !isNotSelectedOrderTypeByDefault
  );
}

const asSent = (value: HistoryRequest['orderType']) => String(value ?? '') || undefined;

/** The orders of a tab under the applied groups; without groups, as the tab opens. Equal lists have equal content. */
export function historyList(
  setting: HistorySetting,
  tab: HistoryTab,
  groups: readonly FilterGroup[],
  calendar: Calendar,
): HistoryList {
  const { features } = setting;
  const isSales = listsSales(setting, tab);
  const opening = openingTypes(setting, tab);
  const chosen = createHistoryFilterRequest({
    requests: { currentRequest: { sortBy: Sorting.DESC, ...opening } },
    filterArray: groups,
    featureFlags: {
      ...setting,
      isMexicoLayoutAvailable: features.isMexico,
      showOfflineOrdersInVoice: features.showOfflineOrdersInVoice,
    },
    dateTimeFunc: calendar,
  });
  // Who picks only a period or a sort order keeps the kinds of order that were listed.
  const { status, orderType } = groups.some(group => hasNoChoice(group, features)) ? opening : chosen;

  return {
    source: isSales ? 'salesHistory' : 'orderList',
    tab,
    query: {
      limit: orderbatchSize,
      sortBy: chosen.sortBy,
      status: asSent(status),
      orderType: asSent(orderType),
      categoryType: asSent(chosen.categoryType),
      from: chosen.from,
      till: chosen.till,
    },
  };
}
