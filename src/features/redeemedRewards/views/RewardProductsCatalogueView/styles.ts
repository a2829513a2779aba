/*
 * Styles of the redeemed products screen. The padding of `list` belongs to the scrolled content
 * and moves with the cards, while `toBasket` sets its own side margins of the same size because it
 * stands outside the list.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  list: { padding: share(6) },
  title: { fontFamily: DomineBold, fontSize: share(5.5), color: color._171717 },
  subTitle: { marginTop: share(1), fontSize: share(4), color: color._6C767F },
  wave: { marginLeft: 0 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: share(2), marginTop: share(4) },
  moreText: { color: theme.PRIMARY_COLOR },
  toBasket: {
    marginHorizontal: share(6),
    marginVertical: share(4),
    paddingVertical: share(3.5),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  toBasketText: { color: color._WHITE },
});
