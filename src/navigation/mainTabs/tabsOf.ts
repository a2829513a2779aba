/*
 * Picks the main tabs from the store's permission, compared in upper case. A missing or unknown
 * permission gets the full row.
 */
import { permissions } from '@/config/constants/stores';
import { stackViews } from '@/config/routes/views';

const { homeTab, rewardsTab, activityTab, orderTab, basketTab } = stackViews;

export type TabRoute = (typeof stackViews)[keyof typeof stackViews];

const everyTab: TabRoute[] = [homeTab, rewardsTab, activityTab, orderTab, basketTab];
/**
 * The order here is the order on screen.
 */
const tabsByPermission = new Map<string, TabRoute[]>([
  [permissions.CE, [homeTab, rewardsTab, activityTab, orderTab]],
  [permissions.DO, [homeTab, orderTab, basketTab]],
]);

/** The main tabs of a store with this permission, from left to right. */
export function tabsOf(storeType: string | undefined, hasActivities: boolean): TabRoute[] {
  // The filter copies, so these shared lists stay whole: "ce" without activities gives home,
  // rewards and order.
  const tabs = tabsByPermission.get(storeType?.toUpperCase() ?? '') ?? everyTab;
  return hasActivities ? tabs : tabs.filter(tab => tab !== activityTab);
}
