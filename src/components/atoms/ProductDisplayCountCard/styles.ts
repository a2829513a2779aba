/*
 * Gives the count and its text one shared size and colour; the text shrinks when room is short.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

const text = { fontSize: share(4), color: color._171717 };

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: share(1) },
  count: { ...text, fontFamily: SourceSansProBold },
  text: { ...text, flexShrink: 1 },
});
