/*
 * Look of the footer; the button takes its colours from the theme, not from the fixed palette.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  footer: { rowGap: share(5), marginHorizontal: share(6), paddingBottom: share(8) },
  border: { marginLeft: 0 },
  button: { paddingVertical: share(3), borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  text: { color: theme.SECONDARY_COLOR },
});
