/*
 * Styles for the page of the user's stores, several of which are combined on one element depending
 * on the number of stores and the features switched on.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * List, tinted and club share one background colour, so that the lower sections join without a
 * seam. The rest style is kept apart from the tint because the footer's section may need either
 * without the other.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  band: {
    zIndex: 1,
    borderBottomLeftRadius: share(7),
    borderBottomRightRadius: share(7),
    backgroundColor: color._0073da,
  },
  content: { flexGrow: 1 },
  points: { paddingVertical: share(5) },
  club: {
    marginHorizontal: share(2),
    paddingVertical: share(4),
    borderRadius: share(4),
    backgroundColor: color._f2f8fd,
  },
  border: { marginLeft: 0, marginTop: 0 },
  list: { paddingTop: share(3), paddingHorizontal: share(6), backgroundColor: color._f2f8fd },
  listTitle: { fontFamily: DomineBold, color: color._0073DA },
  rest: { flexGrow: 1 },
  tinted: { backgroundColor: color._f2f8fd },
  policy: { marginTop: 0 },
  add: { alignItems: 'center', gap: share(1), padding: share(6) },
  missing: { fontSize: share(4), textAlign: 'center', color: color._171717 },
  addLink: { fontFamily: SourceSansProSemiBold, letterSpacing: 0, color: theme.PRIMARY_COLOR },
});
