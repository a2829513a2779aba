/*
 * Styles for the product sheet, from its place on the screen down to the single row.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The backdrop pushes the sheet to the bottom, where zero margins and square lower corners let it
 * sit flush with the edges. Its top margin keeps part of the screen behind it visible even when it
 * is stretched. In a row the name takes the free width, so a long one wraps and the size stays at
 * the right.
 */
export const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  sheet: {
    marginHorizontal: 0,
    marginTop: share(41),
    marginBottom: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  stretched: { flexGrow: 1 },
  title: { fontFamily: DomineBold, textTransform: 'capitalize' },
  body: { marginHorizontal: share(6) },
  hint: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-start',
    columnGap: share(1),
    marginTop: share(3),
  },
  hintText: { fontSize: share(3.5), textAlign: 'left', color: theme.PRIMARY_TEXT_COLOR },
  link: { fontFamily: SourceSansProSemiBold },
  count: { marginHorizontal: 0, marginVertical: share(3), paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(3), paddingVertical: share(3) },
  picture: { width: share(16.6), height: share(16.6) },
  name: {
    flex: 1,
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4),
    textTransform: 'capitalize',
    color: color._171717,
  },
  size: { fontSize: share(3.5), color: color._171717 },
});
