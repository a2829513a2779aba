/*
 * Number, label and medal are centred in a row, and `flexGrow` lets the pill take spare room in
 * its parent. The label is upper-cased by style, so the text itself keeps its case.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  pill: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: share(1),
    paddingHorizontal: share(3),
    paddingVertical: share(1),
    borderRadius: share(25),
    backgroundColor: color._Primary_Yellow,
  },
  number: { fontFamily: SourceSansProBold, fontSize: share(4), letterSpacing: 1, color: color._171717 },
  label: { fontSize: share(3.5), letterSpacing: 1, textTransform: 'uppercase', color: color._171717 },
});
