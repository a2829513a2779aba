/*
 * Styles the player and the overlay pinned to its bottom edge. The overlay's box-none lets touches
 * between its children through to the touch area below, while the buttons and menu still take
 * theirs. The settings menu overrides the base minimum width, 37.5 over 25.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  player: { flex: 1 },
  spinner: { justifyContent: 'center' },
  controls: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  menu: {
    minWidth: share(25),
    alignSelf: 'flex-end',
    marginRight: share(2),
    marginBottom: share(1),
    borderRadius: share(1),
    backgroundColor: color._transparent_Black,
  },
  settings: { minWidth: share(37.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(1), paddingHorizontal: share(2), height: 26 },
  text: { fontSize: share(3.5), color: color._WHITE },
  label: { flexGrow: 1 },
  chosen: { color: color._0073da },
});
