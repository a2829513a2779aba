/*
 * Lets a long label shrink and wrap beside the box.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(1) },
  text: { flexShrink: 1, fontSize: share(4), lineHeight: share(5.5), color: color._INPUT_TEXT_COLOR },
});
