/*
 * Looks of the layered campaign card, from its title to the step bar.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

/**
 * Sets the background alone, unlike the card for a single amount, which sets text and button
 * colours too.
 */
export const joinedColours = { backgroundColor: color._Porcelain };

export const styles = StyleSheet.create({
  title: { fontSize: share(5.5) },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: share(3) },
  line: { fontFamily: SourceSansProBold, fontSize: share(3.75) },
  bar: { width: '100%', height: share(12), marginTop: share(5), marginBottom: share(8) },
  shorterBar: { width: '95%' },
  step: { fontFamily: SourceSansProBold, fontSize: share(3), lineHeight: share(4) },
});
