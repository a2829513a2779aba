/*
 * Joins what the main tabs need: the stack behind each route, and the pages with label and icon
 * that the current store shows. The hook reads the store type, the texts and the activity pages,
 * lets tabsOf choose and order the routes, then adds a look to each. A change in the store type
 * thus changes the row at the next render.
 */
import type { ComponentType } from 'react';

import { permissions } from '@/config/constants/stores';
import { stackViews } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { ActivityStackNavigator } from '@/navigation/tabStacks/ActivityStackNavigator';
import { BasketStackNavigator } from '@/navigation/tabStacks/BasketStackNavigator';
import { HomeStackNavigator } from '@/navigation/tabStacks/HomeStackNavigator';
import { OrderStackNavigator } from '@/navigation/tabStacks/OrderStackNavigator';
import { RewardsStackNavigator } from '@/navigation/tabStacks/RewardsStackNavigator';
import { useActivityTabs } from '@/navigation/topTabs/useActivityTabs';
import { useAppSelector } from '@/state/hooks';

import type { TabIconName } from './TabButton/TabIcon';
import { type TabRoute, tabsOf } from './tabsOf';

/**
 * One tab as both the navigator and its bar need it.
 */
export interface BottomTabPage {
  route: TabRoute;
  label: string;
  icon: TabIconName;
}

/** Each stack is loaded when its tab is first opened. */
export const tabStacks: Record<TabRoute, () => ComponentType> = {
  // The getters put off reading the imported stack until the navigator asks for it.
  [stackViews.homeTab]: () => HomeStackNavigator,
  [stackViews.rewardsTab]: () => RewardsStackNavigator,
  [stackViews.activityTab]: () => ActivityStackNavigator,
  [stackViews.orderTab]: () => OrderStackNavigator,
  [stackViews.basketTab]: () => BasketStackNavigator,
};

/** The tabs of the current store, from left to right. */
export function useBottomTabNavigator(): BottomTabPage[] {
  const storeType = useAppSelector(state => state.store.storeType);
  const { TabTranslation: texts } = useTranslate();
  // Needed only for whether there are activities at all: an empty list removes the whole tab.
  const { activityTopTabArray } = useActivityTabs();

  // Stores that can't order here look at the products only.
  const canOrder = storeType?.toUpperCase() !== permissions.CE;
  // Holds a look for every route, shown or not. The Record type makes a new tab in stackViews fail
  // to compile until it has an entry here. For a CE store the order tab keeps its route and stack
  // and changes only label and icon; an undefined store type counts as able to order.
  const looks: Record<TabRoute, Omit<BottomTabPage, 'route'>> = {
    [stackViews.homeTab]: { label: texts.Home_label, icon: 'home' },
    [stackViews.rewardsTab]: { label: texts.Rewards_label, icon: 'rewards' },
    [stackViews.activityTab]: { label: texts.Activity_label, icon: 'activity' },
    [stackViews.orderTab]: canOrder
      ? { label: texts.Order_label, icon: 'order' }
      : { label: texts.Products_label, icon: 'products' },
    [stackViews.basketTab]: { label: texts.Basket_label, icon: 'basket' },
  };
  // A new array on each render, so don't rely on its identity.
  return tabsOf(storeType, activityTopTabArray.length > 0).map(route => ({ route, ...looks[route] }));
}
