import { useEffect } from 'react';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

const moments = [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1];
const offsets = [0, -5, 5, -5, 5, -5, 5, -5, 5, -5, 0];

/** How much is in the basket. It shakes when that changes. */
export function ShakingBadge({ isFocused }: { isFocused: boolean }) {
  const count = useAppSelector(state => state.productCart.productsCount);
  const shake = useSharedValue(0);
  const shaking = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(shake.value, moments, offsets) }],
  }));

  useEffect(() => {
    if (!count) return;
    shake.value = 0;
    shake.value = withTiming(1, { duration: 1200 });
  }, [count, shake]);

  if (!count) return null;
  const text = count > 999 ? '999+' : String(count);
  return (
    <Animated.View style={shaking}>
      <BasketBadge
        value={text}
        containerStyle={text.length > 2 ? styles.wideBadge : styles.badge}
        badgeStyle={isFocused && styles.badgeFocused}
      />
    </Animated.View>
  );
}
