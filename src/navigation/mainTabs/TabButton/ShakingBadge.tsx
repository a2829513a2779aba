import Animated, { css } from 'react-native-reanimated';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

const offsets = [0, -5, 5, -5, 5, -5, 5, -5, 5, -5, 0];

// Key frames run beside the app's own code, which has the next press to answer meanwhile.
const shaking = {
  animationName: css.keyframes(
    Object.fromEntries(offsets.map((translateX, step) => [`${step * 10}%`, { transform: [{ translateX }] }])),
  ),
  animationDuration: 1200,
  animationTimingFunction: 'linear',
} as const;

/** How much is in the basket. It shakes when that changes. */
export function ShakingBadge({ isFocused }: { isFocused: boolean }) {
  const count = useAppSelector(state => state.productCart.productsCount);
  if (!count) return null;
  const text = count > 999 ? '999+' : String(count);
  return (
    <Animated.View key={count} style={shaking}>
      <BasketBadge
        value={text}
        containerStyle={text.length > 2 ? styles.wideBadge : styles.badge}
        badgeStyle={isFocused && styles.badgeFocused}
      />
    </Animated.View>
  );
}
