/*
 * Styles for a heading of up to three lines of text. The container's `gap` sets the distance
 * between them, so a line that isn't drawn leaves no empty space behind.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  container: { gap: 8, marginLeft: share(7), marginRight: 0, marginVertical: share(5) },
  title: {
    fontFamily: DomineRegular,
    fontSize: share(8),
    fontWeight: '400',
    fontStyle: 'normal',
    color: color._16161D,
    marginRight: share(6),
  },
  subTitle: {
    fontFamily: DomineRegular,
    fontSize: share(4.5),
    fontWeight: '400',
    lineHeight: share(6),
    letterSpacing: -0.5,
    textAlign: 'left',
    color: color._16161D,
  },
  step: { fontFamily: SourceSansProRegular, fontSize: share(3), lineHeight: share(4), color: color._6C767F },
});
