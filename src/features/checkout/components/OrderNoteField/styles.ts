/*
 * Lays out the note input and its red error look.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

/**
 * The automatic height lets the frame grow with the text, from minHeight upwards.
 */
export const styles = StyleSheet.create({
  block: { width: 'auto', marginVertical: share(3), marginHorizontal: share(6) },
  frame: { height: 'auto' },
  text: { minHeight: share(32), paddingVertical: share(3), textAlignVertical: 'top' },
  errorTitle: { color: theme.INPUT_ERROR },
  errorFrame: { borderWidth: share(0.5), borderColor: theme.INPUT_ERROR },
});
