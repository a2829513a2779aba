/*
 * Spaces the count row, the day headings and the end of the list, where the footer is an empty
 * view whose height leaves room below the last card.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: share(4),
    paddingTop: share(5),
  },
  day: { paddingHorizontal: share(4), paddingTop: share(4), paddingBottom: share(2) },
  date: { fontFamily: SourceSansProSemiBold, fontSize: share(3.75), color: color._6C767F },
  footer: { height: share(25) },
  toTop: { bottom: share(6) },
});
