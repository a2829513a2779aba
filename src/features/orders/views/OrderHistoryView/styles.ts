/*
 * Holds two style sheets, one for the history screen with its chart and list heading, the other
 * for the invoice cards, where it is imported under the name `styles`.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * chartTitle is taken out of the layout and raised by its zIndex, so it lies over the chart.
 * countRow and borderBox have the same side padding, which lines up their edges; change them
 * together.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  title: { fontFamily: DomineRegular, fontSize: share(5) },
  list: { flex: 1 },
  chart: { paddingBottom: share(10), backgroundColor: color._F1F8FD },
  chartTitle: { position: 'absolute', top: 20, left: 0, zIndex: 1 },
  chartName: { fontFamily: SourceSansProBold, fontSize: share(4.5) },
  chartRange: { color: color._6C767F },
  countRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: share(6),
    paddingTop: share(4),
  },
  borderBox: { paddingHorizontal: share(6) },
  border: { marginLeft: 0 },
  more: { marginVertical: share(4) },
});

/**
 * The disc's radius, share(8), goes with sides of share(16): half the side makes it round.
 */
export const invoice = StyleSheet.create({
  picture: { width: share(18), height: share(18) },
  button: { width: share(80) },
  warning: { marginTop: share(4), marginBottom: 0, backgroundColor: color._FCEBEA },
  warningIcon: { color: color._DA291C },
  advice: { fontFamily: SourceSansProSemiBold },
  disc: { width: share(16), height: share(16), borderRadius: share(8), backgroundColor: color._FCEBEA },
  cross: { color: color._DA291C },
  description: { fontSize: share(4.5) },
});
