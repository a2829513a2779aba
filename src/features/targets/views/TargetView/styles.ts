/*
 * Lays out the targets screen and the campaign heading. The page has two variants that differ only
 * in bottom padding, 10 or 4 shares above the bar height, and the band rounds just its lower
 * corners, so its top edge stays straight.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, DomineBold, share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  // Both end clear of the floating tab bar.
  page: { paddingBottom: barHeight + share(10) },
  pageWithFooter: { paddingBottom: barHeight + share(4) },
  band: {
    marginBottom: share(8),
    paddingVertical: share(4),
    borderBottomLeftRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._F2F8FD,
  },
  divider: { alignSelf: 'center', width: share(87), marginLeft: 0, marginBottom: share(6) },
  heading: { paddingHorizontal: share(6), fontFamily: DomineBold, fontSize: share(5.5), color: color._171717 },
  toTop: { bottom: shareOfHeight(12.5) },
});
