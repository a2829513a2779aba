/*
 * Styles for the small print's box, its text and its link.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  box: { flexGrow: 0, flexBasis: 'auto' },
  text: { flex: 1 },
  link: { fontSize: share(3), color: color._0073DA },
});
