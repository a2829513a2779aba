/*
 * Styles the drawer's sheet, its list and the bar that floats over it. `standing` is also used by
 * the gift card, so a change to its colours shows in both places.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * Used twice, in the height of the list and as padding after the last row. It has to cover the
 * whole bar: the bar's own padding takes 4 + 4 = 8 shares, which leaves 18 for the button.
 */
export const roomForBar = share(26);

/** Whether all free units are picked. */
export const standing = StyleSheet.create({
  open: { borderColor: color._Primary_Yellow, backgroundColor: color._FFF9DB },
  chosen: { borderColor: color._009639, backgroundColor: color._DEFFEB },
});

/**
 * When the sheet reaches its maximum height, only `list` gives way, because `top` has no
 * `flexShrink` and keeps its size.
 */
export const styles = StyleSheet.create({
  sheet: {
    maxHeight: shareOfHeight(88),
    flexShrink: 1,
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: color._WHITE,
  },
  top: { rowGap: share(2), paddingTop: share(6), paddingHorizontal: share(6) },
  header: { flexDirection: 'row', columnGap: share(4) },
  title: { flex: 1, fontFamily: DomineRegular, fontSize: share(5.5), color: theme.PRIMARY_COLOR },
  close: { fontSize: share(6), color: color._171717 },
  text: { fontSize: share(4), color: color._171717 },
  border: { marginTop: 0, marginLeft: 0 },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: share(2),
    marginTop: share(1),
    padding: share(3),
    borderWidth: 1,
    borderRadius: share(3),
  },
  statusIcon: { fontSize: share(6), color: color._171717 },
  statusText: { flex: 1, fontFamily: SourceSansProSemiBold },
  green: { color: color._009639 },
  list: { flexShrink: 1 },
  listContent: { paddingBottom: roomForBar },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: share(4),
    paddingHorizontal: share(6),
    backgroundColor: color._transparent_white,
  },
});
