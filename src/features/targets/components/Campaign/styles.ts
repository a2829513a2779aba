/*
 * Sizes and spacing for the campaign carousel and its dots.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * An item takes the full share divided by 1.3 plus 6 for each side, rounded to a whole number.
 */
export const widths = { sliderWidth: share(100), itemWidth: Math.round(share(100) / 1.3 + 2 * share(6)) };

export const styles = StyleSheet.create({
  // A card keeps room for its shadow above it.
  carousel: { marginTop: share(4), marginBottom: share(1) },
  onlyCard: { paddingRight: share(3) },
  dot: { marginHorizontal: share(0.75) },
  inactiveDot: { backgroundColor: color._C4CBD2 },
  dots: { paddingVertical: share(0.5), marginBottom: share(12) },
});
