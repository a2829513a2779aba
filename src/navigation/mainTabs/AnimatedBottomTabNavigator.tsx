/*
 * Draws the main tabs with the floating bar over them. One list of pages from
 * useBottomTabNavigator feeds both the tab screens and the bar, so the two can't disagree about
 * which tabs the store has. Presses and focus changes come back through the listeners of each
 * screen. The catalogue is reached through a ref from the context, which CatalogueLoading fills
 * when it mounts.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useCallback, useContext, useEffect } from 'react';
import { View } from 'react-native';

import { stackViews } from '@/config/routes/views';
import { CatalogueLoading } from '@/features/catalogue/components/CatalogueLoading';
import { CatalogueContext } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { CreditReload } from '@/features/stores/components/CreditReload';
import { onNewChance } from '@/hooks/loading/useAskAgain';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { tabPages } from '@/navigation/pages';

import { FloatingBar } from './FloatingBar';
import { mainTabsRouter } from './mainTabsRouter';
import { showsFirstPage } from './showsFirstPage';
import { styles } from './styles';
import { tabStacks, useBottomTabNavigator } from './useBottomTabNavigator';

const Tabs = createBottomTabNavigator();

/**
 * A tab that loses the focus keeps its state but is not drawn again until it is back.
 */
const screenOptions: BottomTabNavigationOptions = { headerShown: false, freezeOnBlur: true };

/** The main tabs. Each keeps a stack of its own while the user visits the others. */
export function AnimatedBottomTabNavigator() {
  const pages = useBottomTabNavigator();
  const { resetTabStacksOnPress } = useNavigate();
  const catalogue = useContext(CatalogueContext);
  // The ref is read when this is called, not when it is made, so a call before CatalogueLoading
  // has mounted does nothing.
  const askAgain = useCallback(() => catalogue.current?.askAgain(), [catalogue]);

  // What onNewChance returns becomes the cleanup of this effect.
  useEffect(() => onNewChance(askAgain), [askAgain]);

  return (
    <View testID="vw_tab_navigator" style={styles.navigator}>
      <Tabs.Navigator
        {...tabPages}
        initialRouteName={stackViews.homeTab}
        screenOptions={screenOptions}
        UNSTABLE_router={mainTabsRouter}
        tabBar={props => <FloatingBar {...props} pages={pages} />}
      >
        {pages.map(({ route }) => (
          <Tabs.Screen
            key={route}
            name={route}
            getComponent={tabStacks[route]}
            listeners={({ navigation }) => {
              const { tabPress } = resetTabStacksOnPress({ navigation });
              return {
                focus: () => {
                  // Other tabs open without asking for the catalogue again.
                  if (route === stackViews.homeTab || route === stackViews.orderTab) askAgain();
                },
                // A page that shows already is not opened anew: that would draw the whole tab twice more.
                tabPress: event => {
                  // The target of the event is a route key, not a name. A tab that was not opened
                  // yet has no state, so it counts as not showing its first page and tabPress
                  // runs.
                  const tab = navigation.getState().routes.find(({ key }) => key === event.target);
                  if (!showsFirstPage(tab?.state)) tabPress(event);
                },
              };
            }}
          />
        ))}
      </Tabs.Navigator>
      {/* Last, so that what the first page asks for goes out before the catalogue, which takes the longest. */}
      <CatalogueLoading ref={catalogue} />
      <CreditReload />
    </View>
  );
}
