/*
 * Lays out a grey band with a white panel on it, which holds the rows, the chip and the logos.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The card style takes away the radio card's own margin, side padding and border, so that the
 * row's bottom line is the only divider. A long title shrinks and wraps, which leaves room for the
 * chip beside it.
 */
export const styles = StyleSheet.create({
  band: { marginTop: share(3), paddingVertical: share(3), backgroundColor: color._F3F5F6 },
  panel: { paddingBottom: share(4), backgroundColor: color._WHITE },
  row: { marginHorizontal: share(6), borderBottomWidth: 1, borderBottomColor: color._E0E4E8 },
  card: { marginTop: 0, paddingHorizontal: 0, borderWidth: 0 },
  content: { flexDirection: 'row', alignItems: 'center', columnGap: share(3), marginRight: share(2) },
  icon: { fontSize: share(6.5), color: color._171717 },
  title: { flexShrink: 1, fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  chip: { paddingHorizontal: share(2), borderWidth: 1, borderRadius: share(25), borderColor: color._6C767F },
  chipText: { fontFamily: SourceSansProBold, fontSize: share(3), color: color._6C767F },
  logos: { flexDirection: 'row', columnGap: share(3), marginTop: share(4), marginHorizontal: share(6) },
  logo: { fontSize: share(7), color: color._00529C },
});
