/*
 * Styles of the offers list and of the points band above it.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, DomineBold, share, shareOfHeight, theme } from '@/theme';

/**
 * The band rounds only its lower corners, as it sits at the top of the list. The list pads its end
 * by barHeight so that the last card can scroll clear of the bar.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  band: {
    paddingVertical: share(4),
    borderBottomLeftRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._F2F8FD,
  },
  heading: { paddingHorizontal: share(6), paddingTop: share(5) },
  title: { fontFamily: DomineBold, fontSize: share(5.5), color: color._171717 },
  wave: { marginLeft: 0 },
  list: { paddingBottom: barHeight + share(10) },
  toTop: { bottom: shareOfHeight(12.5) },
});
