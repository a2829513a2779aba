/*
 * Turns the navigator's state into a row of buttons and their presses back into navigation. A
 * press is first emitted as a tabPress event, which the listeners of the tab may answer or
 * prevent, and only then may the bar navigate by itself. Labels depend on the window's width and
 * on the texts of all pages together.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { barHeight } from '@/theme';

import { hasRoomForLabels } from './hasRoomForLabels';
import { styles } from './styles';
import { TabButton } from './TabButton';
import type { TabRoute } from './tabsOf';
import type { BottomTabPage } from './useBottomTabNavigator';

interface FloatingBarProps extends BottomTabBarProps {
  pages: BottomTabPage[];
}

/** The row of tab buttons, over the lower end of every tab. */
export function FloatingBar({ state, navigation, insets: { bottom }, pages }: FloatingBarProps) {
  const { width } = useWindowDimensions();
  const showsAllLabels = hasRoomForLabels(
    pages.map(page => page.label),
    width,
  );

  // Reads the state at the time of the press instead of closing over the `state` prop. So the
  // callback lasts as long as `navigation` does, and the memoised buttons are not redrawn because
  // of it.
  const press = useCallback(
    (tab: TabRoute) => {
      const target = navigation.getState().routes.find(({ name }) => name === tab)?.key;
      // Emitting is synchronous: when it returns, the listeners have run.
      const event = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
      // A listener may have opened the tab already, at its first page. To navigate once more would undo that.
      const { index, routes } = navigation.getState();
      if (!event.defaultPrevented && routes[index]?.name !== tab) navigation.navigate(tab);
    },
    [navigation],
  );

  const openTab = state.routes[state.index]?.name;
  return (
    <View role="tablist" style={[styles.bar, { minHeight: barHeight + bottom, paddingBottom: bottom }]}>
      {pages.map(({ route, label, icon }) => (
        <View key={route} testID={`vw_tab_badge_view_${route}`} style={styles.tab}>
          <TabButton
            route={route}
            icon={icon}
            label={showsAllLabels || route === openTab ? label : undefined}
            isFocused={route === openTab}
            onPress={press}
          />
        </View>
      ))}
    </View>
  );
}
