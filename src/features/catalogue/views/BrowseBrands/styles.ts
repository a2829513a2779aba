/*
 * Styles for both designs of the brands page and for the large cards, with sizes given through
 * share.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * Without as const the values would widen to string and no longer fit the style types.
 */
const wrapping = { flexDirection: 'row', flexWrap: 'wrap' } as const;

/**
 * Two large cards, their gap and the side padding of wideGrid take 43 + 43 + 3.5 + 5 + 5 = 99.5 in
 * share's units, so a change to one affects what fits in a row.
 */
export const styles = StyleSheet.create({
  classic: { flex: 1, backgroundColor: color._Dull_Grey },
  highlighted: { flex: 1, backgroundColor: color._WHITE },
  // Clear of the floating tab bar.
  content: { paddingBottom: share(30) },
  category: { paddingHorizontal: share(6), paddingTop: share(5) },
  categoryName: { marginBottom: share(3), textAlign: 'left' },
  grid: { ...wrapping, justifyContent: 'space-between' },
  band: { backgroundColor: color._E5F1FB },
  wideGrid: { ...wrapping, gap: share(3.5), paddingHorizontal: share(5), paddingVertical: share(5) },
  centred: { justifyContent: 'center' },
  largeCard: { width: share(43) },
  largeInner: { padding: 0, rowGap: 0 },
  largePicture: { width: share(43), height: share(32), borderRadius: share(4) },
  largeTitle: { marginTop: share(3), fontFamily: SourceSansProSemiBold },
});
