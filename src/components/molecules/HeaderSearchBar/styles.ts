/*
 * Shapes the search field as a rounded bar: icon, input and cross in one row, where the input
 * takes the width that the others leave.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2),
    minHeight: share(12),
    paddingHorizontal: share(4),
    borderRadius: share(25),
    backgroundColor: theme.BORDER_COLOR,
  },
  icon: { fontSize: share(5), color: color._BORDER_CHECKBOX_COLOR },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  cross: { fontSize: share(5) },
});
