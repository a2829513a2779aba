/*
 * Styles for the selection card: the frame, the row inside it and its texts. The texts take all
 * the width that the arrows leave, which keeps the arrows at the right edge.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    borderWidth: share(0.25),
    borderColor: color._C4CBD2,
    borderRadius: share(2),
    backgroundColor: color._WHITE,
    elevation: 2,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: share(4),
    paddingVertical: share(3),
    borderRadius: share(2),
  },
  texts: { flex: 1 },
  caption: { fontSize: share(3), color: color._6C767F },
  value: { fontSize: share(4), color: color._171717 },
  arrows: { marginLeft: share(4), fontSize: 15, color: color._171717 },
});
