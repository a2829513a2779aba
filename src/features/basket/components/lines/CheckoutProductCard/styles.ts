/*
 * Styles of a checkout line: a picture column of fixed width, a detail part that takes the
 * remaining room, and two text styles for its prices.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * `struck` adds only the line, so it is combined with `small`. The radius of `dot` is half its
 * side, which makes it a circle.
 */
export const styles = StyleSheet.create({
  frame: { paddingVertical: share(4) },
  // Wider than the picture, because a tag's longest word has to fit in it.
  pictureColumn: { width: share(20.5), marginRight: share(1.5) },
  picture: { width: share(18), height: share(18) },
  detail: { flex: 1, flexDirection: 'row', columnGap: share(2) },
  left: { flex: 1 },
  right: { alignItems: 'flex-end', rowGap: share(2) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: share(2) },
  strong: { fontFamily: SourceSansProSemiBold, fontSize: share(4), lineHeight: share(5.5), color: color._171717 },
  small: { fontSize: share(3.5), lineHeight: share(4.8), color: color._6C767F },
  struck: { textDecorationLine: 'line-through' },
  outOfStock: { flexDirection: 'row', alignItems: 'center', columnGap: share(1.5) },
  dot: { width: share(2), height: share(2), borderRadius: share(1), backgroundColor: color._ED8B00 },
});
