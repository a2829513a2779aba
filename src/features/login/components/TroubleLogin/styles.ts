/*
 * Styles the help banner and the round disc, 9 wide with radius 4.5, behind its question mark.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  banner: { borderColor: color._FFAD0F, backgroundColor: color._FFF2D9 },
  disc: {
    width: share(9),
    height: share(9),
    borderRadius: share(4.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color._WHITE,
  },
  icon: { fontSize: share(5), color: color._FFAD0F },
});
