/*
 * Draws one tab button and moves it by a single shared value, `rise`, which runs from 0 (at rest)
 * to 1 (open). The effect starts the timing when the focus changes, and the animated style turns
 * the value into a height without rendering the component again. The press hands over the route,
 * so one callback can serve the whole row and memo can skip buttons whose props stay the same.
 */
import { memo, useEffect } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { stackViews } from '@/config/routes/views';
import type { TabRoute } from '@/navigation/mainTabs/tabsOf';
import { share } from '@/theme';

import { ShakingBadge } from './ShakingBadge';
import { styles } from './styles';
import { TabIcon, type TabIconName } from './TabIcon';

interface TabButtonProps {
  route: TabRoute;
  icon: TabIconName;
  /** Left out where there is no room for it. */
  label?: string;
  isFocused: boolean;
  onPress: (route: TabRoute) => void;
}

/**
 * Negative, since a smaller translateY is higher on the screen.
 */
const raised = -share(3.4);
const highest = -share(7.5);

/** Rises past its height and settles when its tab opens; sinks back when another one does. */
export const TabButton = memo(function TabButton({ route, icon, label, isFocused, onPress }: TabButtonProps) {
  // Starts at rest, so the tab that is open at first rises as well.
  const rise = useSharedValue(0);
  useEffect(() => {
    rise.value = withTiming(isFocused ? 1 : 0, { duration: 800 });
  }, [isFocused, rise]);
  // An opening tab peaks at 0.92 of the way and then drops to its resting height: at 0.46 it is
  // halfway to the peak, about 3.75 shares up. A closing one takes the straight way, without the
  // peak. Both ranges end at `raised`, so a tab that has settled does not jump when it starts to
  // sink.
  const sliding = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: isFocused
          ? interpolate(rise.value, [0, 0.92, 1], [0, highest, raised])
          : interpolate(rise.value, [0, 1], [0, raised]),
      },
    ],
  }));

  return (
    <Pressable
      {...identified(route)}
      role="tab"
      aria-selected={isFocused}
      onPress={() => onPress(route)}
      style={styles.button}
    >
      <Animated.View style={[styles.content, sliding]}>
        <View testID={`vw_animatable_${route}`} style={styles.badgeRow}>
          {route === stackViews.basketTab && <ShakingBadge isFocused={isFocused} />}
        </View>
        <View style={[styles.iconBox, isFocused && styles.iconBoxFocused]}>
          <TabIcon name={icon} isFocused={isFocused} />
          {label && (
            <Text
              testID={`vw_animatable_text_${route}`}
              numberOfLines={1}
              style={[styles.label, isFocused && styles.labelFocused]}
            >
              {label}
            </Text>
          )}
        </View>
      </Animated.View>
    </Pressable>
  );
});
