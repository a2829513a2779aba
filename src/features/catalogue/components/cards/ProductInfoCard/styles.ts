/*
 * Sets the look of a product card and its parts, with one offset and width shared by the labels
 * that lie over the picture.
 */
import { StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { color, share } from '@/theme';

/**
 * Measured against the picture's width of 28, a label of 31 that starts at -1.4 sticks out by 1.4
 * on the left and 1.6 on the right.
 */
const overPicture = { left: -share(1.4), width: share(31) };

/**
 * `raised` undoes the `bottom: 0` of `labels`, so in a style array it has to come after it.
 */
export const styles = StyleSheet.create({
  card: {
    marginHorizontal: share(6),
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
    boxShadow: '0 2px 10px rgba(45, 47, 49, 0.14)',
  },
  fixedHeight: { height: share(isIPhone() ? 53 : 56.5), justifyContent: 'space-between' },
  fullWidth: { marginHorizontal: 0 },
  row: { flexDirection: 'row', columnGap: share(4) },
  picture: { width: share(28), height: share(28) },
  labels: { ...overPicture, position: 'absolute', bottom: 0 },
  // By its top, so that a layered label of two lines does not reach into it.
  raised: { bottom: 'auto', top: 0, height: share(25), justifyContent: 'flex-end' },
  layeredLabel: { ...overPicture, marginTop: -share(2), marginRight: -share(3) },
  orange: { backgroundColor: color._FFB72D },
  texts: { flex: 1, justifyContent: 'space-between', rowGap: share(2) },
  packed: { justifyContent: 'flex-start' },
  control: { marginTop: -share(3) },
  viewProduct: { width: 'auto', alignSelf: 'flex-end' },
});
