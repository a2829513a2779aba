/*
 * Puts the count and the filter at opposite ends of one row and centres the wavy line.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: share(6),
    paddingTop: share(4),
  },
  borderBox: { alignItems: 'center' },
  border: { marginLeft: 0 },
});
