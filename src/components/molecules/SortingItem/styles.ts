/*
 * Lays out a sort option as a row: the texts take the free width, which pushes the radio button to
 * the far end.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Row padding and separator margin are both `share(6)`; change them together to keep the line
 * flush with the content.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(4),
    paddingHorizontal: share(6),
    paddingVertical: share(3),
  },
  texts: { flex: 1 },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._Neutral_Black },
  desc: { fontSize: share(3.5), color: color._6C767F },
  separator: { height: 2, marginHorizontal: share(6), backgroundColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR },
});
