/*
 * Checks where a navigation lands when it names a tab that the store may lack. The tabs sit in a
 * root stack as in the app, and goTo is dispatched from the container, so the action has to find
 * its way down into the nested tab router.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { stackViews, views } from '@/config/routes/views';
import { goTo } from '@/hooks/navigation/goTo';

import { mainTabsRouter } from './mainTabsRouter';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * Home, order and basket only: rewards is a known tab but has no screen here.
 */
const MainTabs = () => (
  <Tabs.Navigator UNSTABLE_router={mainTabsRouter}>
    {[stackViews.homeTab, stackViews.orderTab, stackViews.basketTab].map(name => (
      <Tabs.Screen key={name} name={name}>
        {() => null}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);

test.each([
  [stackViews.basketTab, stackViews.basketTab],
  [stackViews.rewardsTab, stackViews.homeTab],
])('a message about %s leads a store that only orders to %s', async (named, opened) => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  await render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator>
        <Root.Screen name={views.MainTab} component={MainTabs} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // Leaves Home first. Otherwise the second row would pass even if the later message were ignored.
  act(() => navigation.dispatch(goTo(views.MainTab, { screen: stackViews.orderTab })));
  expect(navigation.getCurrentRoute()?.name).toBe(stackViews.orderTab);
  act(() => navigation.dispatch(goTo(views.MainTab, { screen: named, params: { screen: views.rewards } })));
  expect(navigation.getCurrentRoute()?.name).toBe(opened);
});
