/*
 * Centres the text in a padded, rounded box; the caller's `style` comes after `frame` and can
 * replace any part of it.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: share(2),
    borderRadius: share(2),
    backgroundColor: color._F3F5F6,
  },
  text: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3),
    fontWeight: '600',
    lineHeight: share(4),
    color: color._BLACK,
  },
});
