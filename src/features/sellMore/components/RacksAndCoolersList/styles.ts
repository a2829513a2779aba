/*
 * Styles of the grid of racks. Three cards of 27 with two gaps of 3 take 87 of the 88 that the
 * padding leaves of 100; at 28 they would need 90 and the third would wrap. The badge hangs over
 * the card's corner by 2.5, less than the row gap of 5, so it stays clear of the row above.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  block: { gap: share(4), padding: share(6) },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: share(5), columnGap: share(3) },
  card: {
    width: share(27),
    alignItems: 'center',
    paddingHorizontal: share(2),
    borderRadius: share(3),
    backgroundColor: color._WHITE,
  },
  picture: { width: share(10), height: share(21), marginVertical: share(3) },
  texts: {
    flexGrow: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: share(12),
    paddingVertical: share(2),
    borderTopWidth: 1,
    borderTopColor: theme.CARD_BORDER_COLOR,
  },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(3.3), textAlign: 'center', color: color._Neutral_Black },
  quantity: { fontSize: share(3), textAlign: 'center', color: theme.SUBTITLE_COLOR },
  badge: {
    position: 'absolute',
    top: share(-2.5),
    right: share(-1),
    padding: share(1),
    borderRadius: share(4),
    backgroundColor: color._success,
  },
  tick: { fontSize: share(4.5), color: color._WHITE },
});
