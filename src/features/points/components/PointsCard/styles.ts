/*
 * The left column takes the width that the right one leaves. `received` sets just a colour, so it
 * has to follow `main` in a style list to show.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: share(3),
    marginHorizontal: share(6),
    paddingVertical: share(3.5),
    borderBottomWidth: 1,
    borderBottomColor: color._E0E4E8,
  },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
  main: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  received: { color: color._success },
  detail: { fontSize: share(3.5), color: color._6C767F },
});
