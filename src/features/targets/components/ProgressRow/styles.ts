/*
 * Spacing and type for the progress row; flex-end lines up its two sides at the bottom.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  whole: { gap: share(2) },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: share(4) },
  word: { fontSize: share(4), letterSpacing: 0.5, color: color._171717 },
  amount: { fontFamily: SourceSansProSemiBold },
});
