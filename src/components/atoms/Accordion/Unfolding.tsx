import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { usePresence } from '@/hooks/timing/usePresence';

import { styles } from './styles';

/**
 * Slides its children open and shut, with everything below them. The platform's own layout animations do nothing on
 * Android and in browsers.
 */
export function Unfolding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const { isDrawn, presence } = usePresence(isOpen);
  const height = useSharedValue(0);
  const unfolded = useAnimatedStyle(() => ({ height: height.value * presence.value, opacity: presence.value }));

  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.unfolding, unfolded]}>
      <View
        style={styles.unfoldingContent}
        onLayout={({ nativeEvent }) => {
          height.value = nativeEvent.layout.height;
        }}
      >
        {children}
      </View>
    </Animated.View>
  );
}
