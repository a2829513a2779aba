/*
 * Holds the looks of the club page and of the step sections in it.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * The badge is round because its radius, share(4), is half of its side, share(8), so the two
 * change together. It centres its number only vertically; the horizontal centring comes from the
 * number's own textAlign. The page's test finds badges by this style, so another view that used it
 * would be counted too.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._SKY_BLUE },
  club: { paddingHorizontal: share(6), paddingTop: share(4), gap: share(3) },
  logo: { width: share(50), height: share(18) },
  banner: { width: share(87), height: share(46), borderRadius: share(4), overflow: 'hidden' },
  introduction: { fontSize: share(4), color: color._171717 },
  border: { marginLeft: 0 },
  section: { marginHorizontal: share(6), marginBottom: share(6), gap: share(4) },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(4) },
  title: { flex: 1, maxWidth: '85%' },
  startBox: { width: 'auto' },
  start: {
    paddingVertical: share(2),
    paddingHorizontal: share(5),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  startText: { fontSize: share(3.5), color: color._WHITE },
  badge: {
    width: share(8),
    height: share(8),
    borderRadius: share(4),
    justifyContent: 'center',
    backgroundColor: color._FFE14A,
  },
  step: { width: share(74) },
});
