import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  /** From the edge of the screen or the card. */
  row: { marginLeft: -share(6), marginBottom: share(0.5) },
  overPicture: { marginTop: -share(3) },
  layered: { backgroundColor: color._ED8B00 },
  badge: { width: share(9), height: share(9) },
  badgeText: { fontSize: share(2.7) },
});
