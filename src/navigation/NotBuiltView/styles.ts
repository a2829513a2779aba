/*
 * Fills the screen with the theme's primary background and centres the message both ways.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
