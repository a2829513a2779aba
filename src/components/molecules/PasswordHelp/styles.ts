/*
 * Gives every line a neutral colour, which met or broken replaces by standing after text in the
 * component's style arrays.
 */
import { StyleSheet } from 'react-native';

import { color, font, share } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginTop: share(2), gap: share(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(1.5) },
  icon: { fontSize: share(5) },
  text: { fontSize: font.PRIMARY_TEXT, lineHeight: share(5.5), color: color._6C767F },
  label: { flexShrink: 1 },
  met: { color: color._009639 },
  broken: { color: color._DA291C },
});
