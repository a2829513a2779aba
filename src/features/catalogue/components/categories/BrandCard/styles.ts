/*
 * Holds the sizes of the card in both designs, which share the column's width and the title. The
 * old design works within a fixed column height, while the new one sets none and follows its
 * content.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * The 90% height of oldCard needs the fixed height of oldColumn to be measured against, so the two
 * have to be used together.
 */
export const styles = StyleSheet.create({
  column: { width: Math.round(share(50)) - share(9) },
  oldColumn: { height: share(32) },
  newCard: { padding: share(1), rowGap: share(1), borderRadius: share(3) },
  newPicture: { height: share(18), borderRadius: share(2.5), overflow: 'hidden', backgroundColor: color._FFF9DB },
  oldCard: {
    height: '90%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(3),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  // The picture gives way to a name of several lines.
  oldPicture: { height: share(22), flexShrink: 1, minHeight: 0, padding: share(1) },
  strip: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: share(1),
    paddingVertical: share(0.75),
    borderTopWidth: 1,
    borderTopColor: color._E0E4E8,
  },
  title: { fontSize: share(3.5), lineHeight: share(4.4), textAlign: 'center', color: color._171717 },
});
