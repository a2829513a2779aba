/*
 * Styles for the switch. No offset is computed for the dot: `on` and `off` align it to the end or
 * the start of the track.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  track: { width: share(15), height: share(9), borderRadius: share(25), justifyContent: 'center' },
  on: { backgroundColor: theme.PRIMARY_COLOR, alignItems: 'flex-end' },
  off: { backgroundColor: color._Grey_Color, alignItems: 'flex-start' },
  dot: {
    width: share(6),
    height: share(6),
    borderRadius: share(3),
    marginHorizontal: share(1),
    backgroundColor: color._WHITE,
  },
});
