/*
 * Holds the button's two looks: disabled is layered over button and changes only the background,
 * while disabledText replaces text entirely.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  button: { paddingVertical: share(4), borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  text: { color: color._WHITE },
  disabled: { backgroundColor: color._E0E4E8 },
  disabledText: { color: color._6C767F },
});
