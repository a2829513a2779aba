/*
 * Shapes the ring and its icon; the radius is more than half the side, which makes the square a
 * circle.
 */
import { StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  circle: {
    width: share(8),
    height: share(8),
    borderRadius: share(12.5),
    borderWidth: share(0.5),
    borderColor: color._0073DA,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: share(2),
    marginTop: isIPhone() ? 0 : share(4),
  },
  icon: { fontSize: share(6), color: color._0073DA },
});
