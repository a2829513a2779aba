/*
 * Styles for a two-card page: margins of 6 shares outside and 2 inside, mirrored between the
 * cards.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  page: { flexGrow: 1, flexDirection: 'row', paddingBottom: share(3), backgroundColor: color._WHITE },
  cell: { width: '50%' },
  first: { marginLeft: share(6), marginRight: share(2) },
  second: { marginLeft: share(2), marginRight: share(6) },
});
