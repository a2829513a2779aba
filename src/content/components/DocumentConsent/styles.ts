/*
 * Spacing for the consent block, and the muted look laid over its button while the box is
 * unticked.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginTop: share(4) },
  button: { marginHorizontal: 0 },
  disabled: { backgroundColor: color._E0E4E8 },
  disabledText: { color: color._6C767F },
});
