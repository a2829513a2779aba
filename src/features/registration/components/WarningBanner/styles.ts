/*
 * Styles the sign and the banner; `error` and `caution` must match the values of `kind`, which
 * index them.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  sign: { fontSize: share(6), color: color._BLACK },
  error: { borderWidth: 0, backgroundColor: color._FAD7D4 },
  caution: { borderWidth: 0, backgroundColor: color._FFF2D9 },
});
