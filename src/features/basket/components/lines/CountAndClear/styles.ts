/*
 * Styles of the row above a list; the clear button wraps below the count when space runs out.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: share(4),
  },
  clear: { paddingVertical: share(2), fontFamily: SourceSansProSemiBold, letterSpacing: 0 },
});
