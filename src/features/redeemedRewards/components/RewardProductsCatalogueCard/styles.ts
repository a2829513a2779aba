/*
 * Styles for the reward card in the catalogue and in the basket. The basket version adds inBasket
 * after card in the style array, so its larger top margin wins and the rest stays the same.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The label may shrink, so a long translation wraps within the row instead of pushing the value
 * out. Zero margin on dotBox lines the stock dot up with the texts above it.
 */
export const styles = StyleSheet.create({
  card: {
    marginTop: share(4),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  inBasket: { marginTop: share(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(3) },
  picture: { width: share(15), height: share(15) },
  texts: { flex: 1 },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  line: { flexDirection: 'row', alignItems: 'center', gap: share(1) },
  label: { flexShrink: 1, fontSize: share(3.5), color: color._6C767F },
  value: { fontSize: share(3.5), color: color._2D2F31 },
  dotBox: { marginLeft: 0 },
  dot: { color: color._DA291C },
  tick: { width: share(6), height: share(6) },
  binFrame: {
    width: share(8),
    height: share(8),
    borderWidth: 1,
    borderColor: theme.PRIMARY_COLOR,
    backgroundColor: color._WHITE,
  },
  bin: { color: theme.PRIMARY_COLOR },
});
