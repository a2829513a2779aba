/*
 * Centres the icon and the text in a rounded row, where a long text shrinks and wraps instead of
 * pushing the icon out.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: share(2),
    paddingVertical: share(2.5),
    paddingHorizontal: share(4),
    borderRadius: share(3),
    backgroundColor: color._E5F1FB,
  },
  icon: { fontSize: share(6.5), color: color._171717 },
  text: { flexShrink: 1, fontFamily: SourceSansProRegular, fontSize: share(4), color: color._171717 },
});
