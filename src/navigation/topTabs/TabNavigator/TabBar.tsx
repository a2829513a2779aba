import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { FlatList, TouchableOpacity } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { stackViews } from '@/config/views';

import { styles } from './styles';

interface TabBarProps extends MaterialTopTabBarProps {
  isIncreaseLineHeightForText: boolean;
}

export function TabBar({ state, descriptors, navigation, isIncreaseLineHeightForText }: TabBarProps) {
  const list = useRef<FlatList>(null);

  useEffect(() => {
    list.current?.scrollToIndex({ index: state.index, viewPosition: 0.5 });
  }, [state.index]);

  // The row stands on a screen of the main tab's stack.
  const mainTab = useNavigation().getParent<BottomTabNavigationProp<ParamListBase>>();
  useEffect(
    () =>
      mainTab?.addListener('tabPress', ({ target }) => {
        if (target?.includes(stackViews.orderTab)) list.current?.scrollToIndex({ index: 0 });
      }),
    [mainTab],
  );

  const press = (key: string, name: string) => {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!event.defaultPrevented) navigation.navigate({ name, params: undefined, merge: true });
  };

  return (
    <FlatList
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
      data={state.routes}
      extraData={state.index}
      keyExtractor={({ key }) => key}
      // A tab that is not drawn yet can't be scrolled to.
      onScrollToIndexFailed={() => {}}
      renderItem={({ item: { key, name }, index }) => {
        const isFocused = index === state.index;
        const { tabBarLabel } = descriptors[key]?.options ?? {};
        return (
          <TouchableOpacity
            role="tab"
            aria-selected={isFocused}
            accessibilityLabel={`TabMenu_${tabBarLabel}`}
            disabled={isFocused}
            onPress={() => press(key, name)}
            style={[styles.tab, isFocused && styles.focusedTab]}
          >
            <Text
              style={[styles.label, isFocused && styles.focusedLabel, isIncreaseLineHeightForText && styles.tallLabel]}
            >
              {typeof tabBarLabel === 'string' ? tabBarLabel : name}
            </Text>
          </TouchableOpacity>
        );
      }}
    />
  );
}
