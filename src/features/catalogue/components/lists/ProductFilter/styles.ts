/*
 * Sizes the close icon of the filter sheet and takes the side spacing off its sort rows.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  close: { fontSize: share(6), color: color._BLACK },
  sortRow: { paddingHorizontal: 0 },
  sortLine: { marginHorizontal: 0 },
});
