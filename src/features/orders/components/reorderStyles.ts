import { StyleSheet } from 'react-native';

import { barHeight, color, DomineBold, share, theme } from '@/theme';

import { bandClearance } from './AddAllBand';

/** The lists from which a whole order goes into the basket: past orders, one of them, the suggested one. */
export const reorderStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  card: { marginHorizontal: share(6) },
  greyBand: { paddingVertical: share(6), backgroundColor: color._Dull_Grey },
  head: { paddingTop: share(6), paddingHorizontal: share(6), rowGap: share(2) },
  heading: { fontFamily: DomineBold, fontSize: share(5), color: color._Neutral_Black },
  note: { fontSize: share(4), lineHeight: share(5.5), color: theme.SUBTITLE_COLOR },
  border: { marginLeft: 0 },
  addAll: { paddingHorizontal: share(5) },
  addAllText: { fontSize: share(4) },
  amount: { flexShrink: 0, marginLeft: share(2) },
  end: { paddingTop: share(4), paddingHorizontal: share(6), paddingBottom: bandClearance, rowGap: share(4) },
  endWithoutBand: { paddingTop: share(4), paddingBottom: barHeight + share(12) },
  toTop: { bottom: bandClearance },
  toTopWithoutBand: { bottom: barHeight + share(10) },
});
