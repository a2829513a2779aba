/*
 * Puts the count and the filter button at opposite ends of a row; the count shrinks first when
 * space is short.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: share(4),
    paddingHorizontal: share(6),
    paddingTop: share(2),
  },
  count: { flexShrink: 1 },
  borderBox: { paddingHorizontal: share(6) },
  border: { marginLeft: 0 },
});
