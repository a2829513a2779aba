/*
 * Styles the helpline card, its rows and the drawing behind them. The line styles set no colour,
 * because the card picks one to suit its background.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProRegular, share, theme } from '@/theme';

/**
 * `telephone` lies outside the layout, pinned to the top, bottom and left; `aspectRatio` then
 * makes it as wide as the card is high, say 120 by 120. `texts` may shrink so that long lines
 * wrap, and `call` takes the spare width to keep the button at the right end. The `shadow` values
 * work on iOS, `elevation` on Android.
 */
export const styles = StyleSheet.create({
  card: {
    marginTop: share(3.5),
    marginBottom: share(4.5),
    marginHorizontal: share(6),
    borderRadius: share(6),
    borderWidth: share(0.3),
    borderColor: color._cce3f8,
    backgroundColor: theme.HelpLine_Background_color_2,
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: share(0.5) },
    shadowOpacity: 0.08,
    shadowRadius: share(2),
    elevation: 3,
  },
  blueCard: { backgroundColor: theme.HelpLine_Background_color },
  telephone: { position: 'absolute', top: 0, bottom: 0, left: 0, aspectRatio: 1, opacity: 0.3 },
  row: { flexDirection: 'row', marginHorizontal: share(6), marginVertical: share(4) },
  texts: { flexShrink: 1 },
  numberLine: { flexDirection: 'row', flexWrap: 'wrap' },
  line: { fontFamily: SourceSansProRegular, fontSize: share(3.5), lineHeight: share(5) },
  strong: { fontFamily: SourceSansProBold, fontSize: share(4.5), lineHeight: share(6) },
  routeTypeTitle: { marginBottom: share(2) },
  mailRow: { flexDirection: 'row', flexWrap: 'wrap' },
  address: { textDecorationLine: 'underline' },
  chatRow: { flexDirection: 'row', alignItems: 'center', gap: share(2), marginTop: share(1.5) },
  chatText: { flexShrink: 1 },
  call: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'center', paddingLeft: share(3) },
  picture: { width: share(8), height: share(8) },
});
