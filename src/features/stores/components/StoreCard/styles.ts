/*
 * Looks of a store card: the row, its circle, the texts and the arrow, with a line below to part
 * it from the next card.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * The circle's radius is half its side, 6 to 12, and its hidden overflow cuts a square picture
 * round. The title style also serves the initials.
 */
export const styles = StyleSheet.create({
  card: { gap: share(2), paddingVertical: share(4), borderBottomWidth: 1, borderBottomColor: color._E0E4E8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(4) },
  circle: {
    width: share(12),
    height: share(12),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: share(6),
  },
  picture: { width: '100%', height: '100%' },
  texts: { flex: 1 },
  titleBox: { paddingVertical: 0 },
  title: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    lineHeight: share(6),
    letterSpacing: 0,
    color: color._171717,
  },
  address: { fontSize: share(3.75), lineHeight: share(5), color: color._6C767F },
  greyed: { color: color._89959F },
  arrow: { fontSize: share(7), color: color._171717 },
});
