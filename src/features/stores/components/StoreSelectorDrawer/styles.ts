/*
 * Styles the drawer's footer and the rows for points. The footer's top border divides the button
 * from the list, and plainRow, name and address dress the row of a store that can't receive
 * points, which doesn't use StoreOption.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: share(6),
    paddingVertical: share(4),
    borderTopWidth: 1,
    borderTopColor: color._E0E4E8,
  },

  points: { fontFamily: SourceSansProSemiBold, fontSize: share(3.75), color: color._French_Violet },
  plainRow: { paddingVertical: share(4) },
  name: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    lineHeight: share(6),
    textTransform: 'capitalize',
    color: color._171717,
  },
  infoIcon: { width: share(5), height: share(5) },
  address: { fontSize: share(3.75), lineHeight: share(5), color: color._6C767F },
});
