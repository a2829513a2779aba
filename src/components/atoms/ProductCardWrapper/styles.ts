/*
 * Draws the separator as the frame's bottom border, its thickness from `share`.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  frame: { borderBottomWidth: share(0.25), borderBottomColor: color._E0E4E8 },
});
