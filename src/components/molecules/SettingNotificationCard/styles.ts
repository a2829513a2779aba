/*
 * Sets the words at the left and the switch at the right, with a line below. texts asks for a
 * fixed width but may shrink, which leaves the switch its room on a narrow row.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: share(2),
    paddingVertical: share(4),
    borderBottomWidth: 1,
    borderBottomColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR,
  },
  texts: { width: share(70), flexShrink: 1, gap: share(1) },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._Neutral_Black },
  description: { fontSize: share(3.5), color: theme.SUBTITLE_COLOR },
});
