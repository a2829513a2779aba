/*
 * Lays out a two-column list of cards with its headings, loader and footer. The lengths come from
 * the theme's helpers, so they follow the screen.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, shareOfHeight } from '@/theme';

// A card that is alone in its row keeps the width of the others.
const card = { maxWidth: share(42.5), marginTop: share(3), marginBottom: share(2) };

/**
 * Each column takes 50 shares: 5.5 + 42.5 + 2 on the left, 2 + 42.5 + 5.5 on the right. Change a
 * margin and the width together.
 */
export const styles = StyleSheet.create({
  leftCard: { ...card, marginLeft: share(5.5), marginRight: share(2) },
  rightCard: { ...card, marginLeft: share(2), marginRight: share(5.5) },
  headings: { paddingHorizontal: share(6), paddingTop: share(5) },
  heading: { fontFamily: DomineBold, fontSize: share(5.5), color: color._171717 },
  subHeading: { marginTop: share(1), fontSize: share(4), color: color._6C767F },
  wave: { width: '98%', marginLeft: 0 },
  loader: { marginTop: share(10) },
  footer: { gap: share(4), paddingHorizontal: share(6), paddingVertical: share(5) },
  end: { paddingBottom: share(40) },
  endWithPolicy: { paddingBottom: share(2) },
  toTop: { bottom: shareOfHeight(12.5) },
});
