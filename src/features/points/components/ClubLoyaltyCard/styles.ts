/*
 * Lays out the club card as a row in which the texts take the width that the badge leaves over,
 * because only texts has flex.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(3),
    marginHorizontal: share(6),
    paddingVertical: share(2),
  },
  texts: { flex: 1 },
  title: { fontFamily: SourceSansProBold, fontSize: share(4.5), color: color._171717 },
  description: { fontSize: share(3.5), color: color._171717 },
});
