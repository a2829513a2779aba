/*
 * Holds the looks of the store card in two sheets, one for the card with its details and one whose
 * entries go to the picture upload.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The shares of name and edit, 89% and 11%, fill nameRow exactly, so widening one means narrowing
 * the other by as much.
 */
export const styles = StyleSheet.create({
  card: { gap: share(4), paddingTop: share(6), paddingHorizontal: share(6) },
  title: { fontFamily: DomineBold, fontSize: share(5.5), color: color._0073DA },
  border: { marginLeft: 0 },

  block: { borderRadius: share(4), backgroundColor: color._f2f8fd },
  details: { gap: share(3), padding: share(4) },
  nameRow: { flexDirection: 'row', alignItems: 'center' },
  name: { width: '89%', fontFamily: DomineBold, fontSize: share(5), color: color._171717 },
  edit: { width: '11%', alignItems: 'flex-end' },
  pencil: { fontSize: share(8), color: color._0073da },
  label: { fontFamily: SourceSansProSemiBold, fontSize: share(3.7), color: color._6C767F },
  value: { fontSize: share(4.2), lineHeight: share(5.6), color: color._171717 },
  footer: { borderTopWidth: 1, borderTopColor: color._99C7F0 },
});

/**
 * The placeholder, 46 on each side, fits into the frame of 88 by 56; a smaller frame calls for a
 * smaller placeholder.
 */
export const picture = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'flex-end', gap: 0 },
  frame: {
    width: share(88),
    height: share(56),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E5F1FB,
    backgroundColor: color._WHITE,
  },
  placeholder: { width: share(46), height: share(46) },
  linkBox: { paddingBottom: 0, paddingHorizontal: share(4) },
  link: { fontFamily: SourceSansProSemiBold, fontSize: share(4), letterSpacing: 0 },
});
