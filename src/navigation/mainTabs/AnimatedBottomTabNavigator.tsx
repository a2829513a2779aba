import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';

import { stackViews } from '@/config/views';
import { useNavigate } from '@/hooks/useNavigate';

import { FloatingBar } from './FloatingBar';
import { freezeHidden } from './freezeHidden';
import { showsFirstPage } from './showsFirstPage';
import { styles } from './styles';
import { tabStacks, useBottomTabNavigator } from './useBottomTabNavigator';

const Tabs = createBottomTabNavigator();

const screenOptions: BottomTabNavigationOptions = { headerShown: false, freezeOnBlur: true };

/** The main tabs. Each keeps a stack of its own while the user visits the others. */
export function AnimatedBottomTabNavigator() {
  const pages = useBottomTabNavigator();
  const { resetTabStacksOnPress } = useNavigate();

  return (
    <View testID="vw_tab_navigator" style={styles.navigator}>
      <Tabs.Navigator
        initialRouteName={stackViews.homeTab}
        screenOptions={screenOptions}
        screenLayout={freezeHidden}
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
                // A page that shows already is not opened anew: that would draw the whole tab twice more.
                tabPress: event => {
                  const tab = navigation.getState().routes.find(({ key }) => key === event.target);
                  if (!showsFirstPage(tab?.state)) tabPress(event);
                },
              };
            }}
          />
        ))}
      </Tabs.Navigator>
    </View>
  );
}
