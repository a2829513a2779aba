/*
 * Styles a line of free goods, with the tint on the inner row and the divider on the frame around
 * it.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * `divided` adds its padding outside the tinted row, so the divider keeps its distance from it.
 * `flex-start` in `texts` keeps the pill as wide as its words.
 */
export const styles = StyleSheet.create({
  frame: { marginBottom: share(3), backgroundColor: color._WHITE },
  divided: { paddingBottom: share(3), borderBottomWidth: share(0.25), borderBottomColor: color._E0E4E8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: share(3),
    padding: share(3),
    borderRadius: 8,
    backgroundColor: color._FFF9DB,
  },
  picture: { width: share(13), height: share(13) },
  texts: { flex: 1, alignItems: 'flex-start', rowGap: share(1) },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  pill: {
    paddingHorizontal: share(3),
    paddingVertical: share(0.5),
    borderRadius: share(25),
    backgroundColor: color._Primary_Yellow,
  },
  pillText: { fontFamily: SourceSansProSemiBold, color: color._171717 },
});
