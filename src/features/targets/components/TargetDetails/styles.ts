/*
 * Type and placing for the three views. The automatic left margin of block pushes whichever is
 * shown to the right end of its row.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  block: { flexShrink: 1, marginLeft: 'auto', alignItems: 'flex-end' },
  link: { fontSize: share(3.5), textAlign: 'right' },
  congrats: { fontFamily: SourceSansProSemiBold, fontSize: share(3.5), textAlign: 'right', color: color._009639 },
  word: { fontSize: share(4), letterSpacing: 0.5, color: color._171717 },
  amount: { fontFamily: SourceSansProSemiBold },
});
