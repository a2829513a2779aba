/*
 * Styles one gift row of fixed height and exports the space that it takes up in a list.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share, theme } from '@/theme';

const cardHeight = share(29);
const gap = share(3);
/**
 * The row has a margin only on top, so it takes 29 + 3 = 32 shares. The drawer multiplies this by
 * the number of gifts to size its list, so any change to the row's height or margin must go
 * through these constants.
 */
export const giftRowHeight = cardHeight + gap;

export const styles = StyleSheet.create({
  card: {
    height: cardHeight,
    marginTop: gap,
    marginHorizontal: share(6),
    padding: share(3),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: theme.CARD_BORDER_COLOR,
    backgroundColor: color._WHITE,
    boxShadow: `0 1px 4px ${color._Shadow_2}`,
  },
  row: { flex: 1, flexDirection: 'row', columnGap: share(4) },
  picture: { width: share(20) },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontFamily: SourceSansProBold, fontSize: share(4.2), lineHeight: share(5.4), color: color._171717 },
  control: { width: 'auto', alignSelf: 'flex-end' },
  add: { paddingHorizontal: share(6), borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  addText: { color: theme.SECONDARY_COLOR },
  locked: { backgroundColor: color._Disable_Buttons },
  lockedText: { color: color._Disable_Text },
});
