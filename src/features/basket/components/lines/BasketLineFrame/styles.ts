/*
 * Styles shared by the frame of a basket line and the prices drawn inside it, with sizes given
 * through `share`.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * Held outside the sheet because `struck` spreads it, and an object literal cannot refer to its
 * own keys.
 */
const secondary = { fontSize: share(3.5), lineHeight: share(4.8), color: color._6C767F };

/**
 * `refund` sets nothing but a colour, so it has to follow `leading` or `secondary` in a style
 * array to win.
 */
export const styles = StyleSheet.create({
  frame: { paddingVertical: share(4) },
  pictureColumn: { width: share(22) },
  picture: { width: share(18), height: share(18) },
  detail: { flex: 1, flexDirection: 'row', columnGap: share(2), marginLeft: share(2) },
  left: { flex: 1 },
  name: { fontFamily: SourceSansProBold, fontSize: share(4.2), lineHeight: share(5.4), color: color._171717 },
  bin: {
    width: share(8),
    height: share(8),
    borderWidth: share(0.5),
    borderColor: color._0073DA,
    backgroundColor: color._WHITE,
  },
  binIcon: { color: color._0073DA },
  control: { marginTop: share(2) },

  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: share(2) },
  leading: { fontFamily: SourceSansProSemiBold, fontSize: share(4.8), lineHeight: share(7), color: color._171717 },
  refund: { color: color._DA291C },
  secondary,
  struck: { ...secondary, textDecorationLine: 'line-through' },
});
