/*
 * Styles of the favourites screen, for the list as well as the empty state.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * `types` adds space above the switch, and `picture` is a square of half the `share` scale.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._Dull_Grey },
  introduction: {
    paddingHorizontal: share(6),
    paddingTop: share(5),
    fontSize: share(4.3),
    color: color._Neutral_Black,
  },
  types: { marginTop: share(4) },
  // Clear of the floating tab bar.
  empty: { paddingBottom: share(25) },
  borderBox: { alignItems: 'center' },
  border: { marginLeft: 0 },
  picture: { width: share(50), height: share(50) },
});
