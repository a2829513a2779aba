/*
 * Holds the styles for the task detail screen, of which ResultCard takes card, the three colours,
 * bold and cardLink. Most sizes go through share or shareOfHeight, while the result card and the
 * sheet's maximum height use fixed numbers.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * ResultCard puts the colour after card in its style array, so a later entry overrides an earlier
 * one. That is how green raises the minimum height from 125 to 160, while red and amber leave it
 * at 125. Reversing that order would lose the taller approved card.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color._f2f8fd },
  band: {
    flexBasis: 'auto',
    flexGrow: 0,
    flexShrink: 0,
    minHeight: shareOfHeight(39),
    overflow: 'hidden',
    borderBottomLeftRadius: share(8),
    borderBottomRightRadius: share(8),
  },
  prize: { flexGrow: 1, justifyContent: 'center', gap: share(5), padding: share(6) },
  content: { gap: share(3), padding: share(6) },
  heading: { fontFamily: DomineRegular, fontSize: share(5.5), color: theme.PRIMARY_COLOR },
  text: { fontSize: share(4), color: color._Neutral_Black },
  link: {
    fontFamily: SourceSansProSemiBold,
    textDecorationLine: 'underline',
    textAlign: 'left',
    fontSize: share(4),
    color: theme.PRIMARY_COLOR,
  },
  bold: { fontFamily: SourceSansProBold },
  border: { width: '100%', marginLeft: 0, marginTop: 0 },
  slots: { flexDirection: 'row', justifyContent: 'space-between', gap: share(2), marginVertical: share(2) },
  card: { minHeight: 125, padding: share(3), borderWidth: 1, borderStyle: 'dashed', borderRadius: 20 },
  green: { minHeight: 160, borderColor: color._009639, backgroundColor: color._DEFFEB },
  red: { borderColor: color._DA291C, backgroundColor: color._FCEBEA },
  amber: { borderColor: color._FFB72D, backgroundColor: color._FFF2D9 },
  cardLink: { marginTop: share(2), marginLeft: share(2.75) },
  sheet: {
    flexShrink: 1,
    maxHeight: 400,
    paddingBottom: share(6),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: color._WHITE,
  },
  sheetBorder: { width: share(88), marginTop: 0 },
});
