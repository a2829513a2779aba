/*
 * Styles of the monthly sheet. Its height is capped, so a long list of months scrolls inside it.
 * Three boxes of 27 and two gaps of 3 take 87 of the 88 that the side padding leaves of 100, so a
 * slightly wider box or gap would leave two in a row.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  sheet: { maxHeight: shareOfHeight(80), paddingHorizontal: share(6) },
  close: { alignSelf: 'flex-end' },
  title: { marginBottom: share(1.5), fontFamily: DomineRegular, fontSize: share(6), color: theme.PRIMARY_COLOR },
  text: { fontSize: share(4), color: color._Neutral_Black },
  bold: { fontFamily: SourceSansProBold, color: color._BLACK },
  border: { marginLeft: 0 },
  average: { flexDirection: 'row', gap: share(1.5), marginVertical: share(4) },
  months: { flexDirection: 'row', flexWrap: 'wrap', gap: share(3), marginBottom: share(3) },
  box: {
    width: share(27),
    justifyContent: 'center',
    gap: share(1),
    paddingHorizontal: share(1),
    paddingVertical: share(3.5),
    borderWidth: 1,
    borderRadius: share(3),
    borderColor: theme.CARD_BORDER_COLOR,
  },
  recorded: { borderColor: theme.PRIMARY_COLOR },
  boxText: { textAlign: 'center', color: theme.SUBTITLE_COLOR },
});
