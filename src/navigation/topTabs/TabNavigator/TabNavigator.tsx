import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
  type MaterialTopTabNavigatorProps,
} from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Platform, View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { pages } from '@/navigation/pages';

import { styles } from './styles';
import { TabBar } from './TabBar';

const Tabs = createMaterialTopTabNavigator();

export interface TopTabScreen {
  name: string;
  /** Called when the tab is first opened. */
  getComponent: () => ComponentType;
  tabBarLabel: string;
}

export type TopTabRouter = MaterialTopTabNavigatorProps['UNSTABLE_router'];

interface TabNavigatorProps {
  /** The first one is open at the start. */
  screens: TopTabScreen[];
  /** What every tab is opened with. */
  tabsParams?: object;
  router?: TopTabRouter;
  /** Stands there when there are no tabs. */
  noResultTitle?: string;
  loading?: boolean;
  isIncreaseLineHeightForText?: boolean;
}

const screenOptions: MaterialTopTabNavigationOptions = { lazy: true, swipeEnabled: false };

// In a browser the tabs would take the focus from the screen that opens over them, such as the search. There a tap on a
// tab moves the focus anyway.
const keyboardDismissMode = Platform.OS === 'web' ? 'on-drag' : 'auto';

/** A row of tabs below the header. */
export function TabNavigator({
  screens,
  tabsParams,
  router,
  noResultTitle,
  loading = false,
  isIncreaseLineHeightForText = false,
}: TabNavigatorProps) {
  return (
    <View style={styles.navigator}>
      {screens.length > 0 ? (
        <Tabs.Navigator
          {...pages}
          screenOptions={screenOptions}
          UNSTABLE_router={router}
          keyboardDismissMode={keyboardDismissMode}
          tabBar={props => <TabBar {...props} isIncreaseLineHeightForText={isIncreaseLineHeightForText} />}
        >
          {screens.map(({ tabBarLabel, ...screen }) => (
            <Tabs.Screen
              key={screen.name}
              {...screen}
              initialParams={tabsParams}
              // A tab gets its parameters when it is made, so others need new tabs.
              navigationKey={tabsParams && JSON.stringify(tabsParams)}
              options={{ tabBarLabel }}
            />
          ))}
        </Tabs.Navigator>
      ) : (
        <EmptyResult noResultTitle={noResultTitle} />
      )}
      <View pointerEvents="none" style={styles.loader}>
        <Loader loading={loading} withModal={false} type={Loader.Types.ABSOLUTE} />
      </View>
    </View>
  );
}
