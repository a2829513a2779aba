/*
 * Two logos of 42, the gap of 4 and both side margins of 6 add up to 100 shares, which sets two
 * logos to a row.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: share(4),
    marginTop: share(4),
    marginHorizontal: share(6),
  },
  logo: { width: share(42), height: share(22) },
  toggle: { alignItems: 'center', marginVertical: share(4) },
});
