/*
 * Sizes the tip carousel and the margins of its cards.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

/**
 * The card is narrower than the slider, which leaves room beside it, and rounded to a whole
 * number.
 */
export const widths = { sliderWidth: share(100), itemWidth: Math.round(share(100) / 1.4 + share(12)) };

export const styles = StyleSheet.create({
  content: { flex: 1 },
  // Of every card, by where the carousel rests.
  atFirst: { marginLeft: share(5), marginRight: share(0.5) },
  between: { marginLeft: share(2.6), marginRight: share(2.6) },
  atLast: { marginLeft: share(0.5), marginRight: share(5) },
});
