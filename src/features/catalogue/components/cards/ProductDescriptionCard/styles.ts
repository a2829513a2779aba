/*
 * Holds the looks of the description card and its blocks, built from a few shared fragments that
 * are spread into the named styles. In a spread the later key wins, so an override has to follow
 * the fragment it changes.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

const heading = { fontFamily: DomineRegular, color: color._171717 };
const small = { fontSize: share(4), color: color._6C767F };
/**
 * Keeps the size of the small text and replaces its colour, so a change of that size reaches the
 * dark, bold and layered texts too.
 */
const dark = { ...small, color: color._1A1A1A };
/**
 * Without the const assertion the values would widen to plain strings, which the style types do
 * not accept.
 */
const wrapping = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' } as const;

// The gaps are small, so that the button below is in sight without scrolling.
export const styles = StyleSheet.create({
  block: { rowGap: share(0.5) },
  name: { ...heading, fontSize: share(8), lineHeight: share(9) },
  subtitle: { ...heading, fontSize: share(5), lineHeight: share(6) },
  description: { ...small, lineHeight: share(5) },
  /** For letters with marks above and below. */
  tallDescription: { ...small, lineHeight: share(5.6) },
  border: { marginLeft: 0, marginTop: share(1) },

  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: share(2) },
  orange: { backgroundColor: color._ED8B00 },
  layeredBanner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: share(2),
    marginTop: share(1),
    padding: share(3),
    backgroundColor: color._FFF9DB,
  },
  discountIcon: { width: share(7), height: share(7) },
  layeredText: { ...dark, flex: 1 },

  row: { ...wrapping, columnGap: share(3) },
  large: { fontFamily: SourceSansProSemiBold, fontSize: share(8), lineHeight: share(9), color: theme.PRIMARY_COLOR },
  small,
  struck: { ...small, textDecorationLine: 'line-through' },

  words: { ...wrapping, columnGap: share(1) },
  dark,
  bold: { ...dark, fontFamily: SourceSansProBold },
  note: { ...small, fontStyle: 'italic' },
});
