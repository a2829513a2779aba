/*
 * Draws the row of tabs for TabNavigator and turns a tap into navigation. The navigator's state
 * tells which tab is open, and useScrollToTab moves the row to it, using the sizes that the layout
 * events of the row and its tabs report. A press on the main tab for orders also brings the row
 * back to its beginning.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, TouchableOpacity } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { stackViews } from '@/config/routes/views';

import { styles } from './styles';
import { useScrollToTab } from './useScrollToTab';

interface TabBarProps extends MaterialTopTabBarProps {
  isIncreaseLineHeightForText: boolean;
}

export function TabBar({ state, descriptors, navigation, isIncreaseLineHeightForText }: TabBarProps) {
  const { row, scrollTo, onRowLayout, onTabLayout } = useScrollToTab(state.index);

  // The row stands on a screen of the main tab's stack.
  const mainTab = useNavigation().getParent<BottomTabNavigationProp<ParamListBase>>();
  // The target is a route key, which starts with the route's name, hence the search within it. The
  // listener's remover is returned as the clean-up, and scrollTo never changes, so the
  // subscription stays until the main tab does.
  useEffect(
    () =>
      mainTab?.addListener('tabPress', ({ target }) => {
        if (target?.includes(stackViews.orderTab)) scrollTo(0);
      }),
    [mainTab, scrollTo],
  );

  const press = (key: string, name: string) => {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    // A listener may have stopped the event. Merging keeps the parameters that the tab already
    // has, which a plain navigation without any would reset.
    if (!event.defaultPrevented) navigation.navigate(name, undefined, { merge: true });
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.bar}
      contentContainerStyle={styles.tabs}
      onLayout={onRowLayout}
    >
      {state.routes.map(({ key, name }, index) => {
        // The open tab is disabled, so press runs just for the others.
        const isFocused = index === state.index;
        const { tabBarLabel } = descriptors[key]?.options ?? {};
        return (
          <TouchableOpacity
            key={key}
            role="tab"
            aria-selected={isFocused}
            accessibilityLabel={`TabMenu_${tabBarLabel}`}
            disabled={isFocused}
            onPress={() => press(key, name)}
            onLayout={({ nativeEvent }) => onTabLayout(index, nativeEvent.layout)}
            style={[styles.tab, isFocused && styles.focusedTab]}
          >
            <Text
              style={[styles.label, isFocused && styles.focusedLabel, isIncreaseLineHeightForText && styles.tallLabel]}
            >
              {typeof tabBarLabel === 'string' ? tabBarLabel : name}
            </Text>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}
