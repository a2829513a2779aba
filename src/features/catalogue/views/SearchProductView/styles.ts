/*
 * Styles of the search screen; `aboveBar` keeps the content without results clear of the tab bar.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, share } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._Dull_Grey },
  aboveBar: { flex: 1, paddingBottom: barHeight },
  count: { marginTop: share(5), marginHorizontal: share(6) },
  borderBox: { marginHorizontal: share(6) },
  border: { marginLeft: 0 },
});
