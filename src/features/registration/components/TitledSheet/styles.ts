/*
 * Styles for the sheet's frame, its title row and its scrolled content.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, shareOfHeight, theme } from '@/theme';

/**
 * The sheet is as tall as its content up to `maxHeight`; beyond that the content scrolls. In the
 * header, `flex: 1` lets a long title wrap in the space left over and keeps the cross at the end
 * of the row.
 */
export const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: shareOfHeight(88),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: share(4), padding: share(6), paddingBottom: share(2) },
  title: { flex: 1, fontFamily: DomineBold, fontSize: share(5), lineHeight: share(7), color: theme.PRIMARY_COLOR },
  close: { fontSize: share(6), color: color._171717 },
  content: { gap: share(4), paddingHorizontal: share(6), paddingBottom: share(6) },
  subTitle: { fontSize: share(4), lineHeight: share(5.5), color: theme.SECONDARY_TXT_COLOR },
});
