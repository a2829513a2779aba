/*
 * Lays out the section's header and body. The unfolding pair works together: the content is
 * positioned absolutely, so it is measured at its full height even while the clipping box around
 * it has a height of 0.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  section: { paddingRight: share(5) },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 7,
    borderBottomColor: color._ccc,
  },
  titles: { flex: 1 },
  title: { fontSize: share(4), color: color._BLACK },
  subTitle: { fontSize: share(3.5), color: color._BLACK },
  chevronBox: { alignItems: 'center', justifyContent: 'center' },
  chevron: { fontSize: share(7), fontWeight: '700', textAlign: 'center', color: color._Neutral_Black },
  body: { width: '100%', marginVertical: share(2.5) },
  unfolding: { overflow: 'hidden' },
  unfoldingContent: { position: 'absolute', top: 0, left: 0, right: 0 },
});
