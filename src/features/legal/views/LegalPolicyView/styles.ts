/*
 * Styles of the menu; the arrow takes the theme's primary colour.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  arrow: { fontSize: share(4.5), color: theme.PRIMARY_COLOR },
});
