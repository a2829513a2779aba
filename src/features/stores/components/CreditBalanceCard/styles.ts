/*
 * Looks of the credit card: a bordered box with a heading row, the figures and a footnote.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The titles take the width that the icon leaves. Labels may shrink, so two long translations side
 * by side wrap within their row instead of running out of it.
 */
export const styles = StyleSheet.create({
  card: {
    gap: share(3),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._cce3f8,
    backgroundColor: color._F2F8FD,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: share(3) },
  icon: { width: share(7), height: share(7) },
  titles: { flex: 1 },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: color._0073DA },
  figures: { gap: share(1.5) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: share(4) },
  amount: { fontSize: share(4.5), color: color._171717 },
  available: { fontFamily: SourceSansProBold },
  track: { backgroundColor: color._E0E4E8 },
  label: { flexShrink: 1, fontSize: share(3.7), color: color._6C767F },
  footer: { fontSize: share(3.2), color: color._6C767F },
});
