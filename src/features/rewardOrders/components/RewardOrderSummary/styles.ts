/*
 * Holds the styles for both the summary page and its cards, so a change here can reach either
 * component.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

/**
 * In a card row, name takes the width that the picture and the figures leave, and figures is
 * capped so that long point texts cannot squeeze the name away. The line style gives the same top
 * margin to dividers and to the banner that replaces one.
 */
export const styles = StyleSheet.create({
  body: { paddingHorizontal: share(6), paddingTop: share(2) },
  card: {
    gap: share(3),
    marginBottom: share(3),
    padding: share(3),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(3) },
  picture: { width: share(16), height: share(16) },
  name: { flex: 1, fontSize: share(4), color: color._171717 },
  figures: { maxWidth: share(30), alignItems: 'flex-end', gap: share(1.5) },
  price: { fontFamily: SourceSansProBold, fontSize: share(4), textAlign: 'right', color: color._171717 },
  chip: {
    paddingHorizontal: share(3),
    paddingVertical: share(1),
    borderRadius: share(25),
    backgroundColor: color._E5F2FC,
  },
  quantity: { fontSize: share(3.4), color: color._171717 },
  totals: { gap: share(2), marginTop: share(2) },
  deduction: { color: color._DA291C },
  line: { marginTop: share(5) },
  term: { marginTop: share(4) },
});
