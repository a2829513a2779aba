/*
 * Colours the date field in its normal and its error state; the negative `scaleX` mirrors the icon
 * left to right.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { backgroundColor: color._WHITE },
  icon: { color: color._Neutral_Black, transform: [{ scaleX: -1 }] },
  title: { color: theme.INPUT_TEXT_COLOR },
  errorTitle: { color: theme.INPUT_ERROR },
  errorFrame: { borderWidth: share(0.5), borderColor: theme.INPUT_ERROR },
});
