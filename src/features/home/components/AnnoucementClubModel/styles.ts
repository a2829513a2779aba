/*
 * Lays a half-transparent black veil over the screen, with the close icon at its end edge and the
 * picture filling the rest.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  veil: { flex: 1, padding: share(6), paddingTop: share(10), backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  close: { alignSelf: 'flex-end' },
  closeIcon: { fontSize: share(7), color: color._WHITE },
  picture: { flex: 1 },
});
