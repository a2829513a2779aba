/*
 * Lays out the screen on which a reward order is placed: its footer, a floating layer, the buttons
 * and two picture widths.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * floating fixes only the left and right edges, so its vertical place is not settled here.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  footer: { gap: share(3), paddingHorizontal: share(6), paddingVertical: share(4) },
  floating: { position: 'absolute', left: 0, right: 0, backgroundColor: color._transparent_white },
  information: { color: color._0073DA, transform: [{ rotate: '180deg' }] },
  buttons: { flexDirection: 'column', alignItems: 'center' },
  picture: { width: share(56.25) },
  widePicture: { width: share(82) },
  outlined: {
    minHeight: share(14),
    marginTop: share(4),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: color._WHITE,
  },
});
