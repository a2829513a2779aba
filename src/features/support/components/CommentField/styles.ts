/*
 * Keeps typed text at the top of a tall field on Android, and recolours text and border separately
 * on an error.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  text: { minHeight: share(30), textAlignVertical: 'top' },
  limit: { marginTop: share(1.5), fontSize: share(3.5), color: color._6C767F },
  wrong: { color: theme.INPUT_ERROR },
  wrongFrame: { borderColor: theme.INPUT_ERROR },
});
