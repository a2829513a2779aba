/*
 * Small bordered tags that wrap within a row. maxWidth keeps the fixed row width from exceeding
 * the parent when the parent is narrower.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  rows: { gap: share(1.5) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: share(1.5), width: share(70), maxWidth: '100%' },
  tag: {
    paddingHorizontal: share(2),
    paddingVertical: share(0.5),
    borderWidth: 1,
    borderRadius: share(1.5),
    borderColor: color._C4CBD2,
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3),
    color: color._6C767F,
  },
});
