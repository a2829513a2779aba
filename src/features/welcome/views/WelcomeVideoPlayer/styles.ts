/*
 * Styles of the video screen; in full screen the player's box changes from video to fill and so
 * gives up its fixed height of 200.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
  header: { marginBottom: share(6) },
  video: { height: 200, marginHorizontal: 14 },
  fullScreen: { flex: 1, backgroundColor: color._BLACK },
  button: { margin: share(6), borderRadius: share(25), backgroundColor: color._WHITE },
  buttonText: { color: color._0073DA },
});
