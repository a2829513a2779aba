/*
 * Lets the e-mail layer fill its transparent window with the page colour.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/theme';

export const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
});
