/*
 * Shapes the tag to sit flush against the right edge, with only its left corners rounded. The two
 * zero radii are needed, because `PromotionTagWrapper` sets a `borderRadius` that would round the
 * right corners as well. The title wraps at 26 shares, while the value has no such limit.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    columnGap: share(1),
    marginVertical: share(4.5),
    paddingHorizontal: share(4),
    paddingVertical: share(0.75),
    borderTopLeftRadius: share(6),
    borderBottomLeftRadius: share(6),
    borderTopRightRadius: 0,
    borderBottomRightRadius: 0,
  },
  title: {
    maxWidth: share(26),
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4),
    lineHeight: share(5.5),
    color: color._171717,
  },
  value: {
    fontFamily: SourceSansProBold,
    fontSize: share(4.5),
    fontWeight: '700',
    lineHeight: share(6.5),
    textAlign: 'center',
    color: color._171717,
  },
  firstPart: { fontWeight: '400', color: color._171717 },
  secondPart: { fontFamily: SourceSansProSemiBold, fontWeight: '600', color: color._171717 },
});
