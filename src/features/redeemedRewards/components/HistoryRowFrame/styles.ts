/*
 * Styles for the frame of a history row and for the looks of its lines. The picture column has a
 * fixed width and the details take the rest, so names start at the same place in each row.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The tag is positioned absolutely with negative offsets, so it hangs over the picture's top left
 * corner without moving it.
 */
export const styles = StyleSheet.create({
  pictureColumn: { alignSelf: 'center', alignItems: 'center', width: share(24) },
  picture: { width: share(19), height: share(19) },
  tag: { position: 'absolute', top: -2, left: -6, width: share(7.5), height: share(7.5) },
  details: { flex: 1, justifyContent: 'center', marginLeft: share(3) },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: color._171717 },
  chevron: { justifyContent: 'center', paddingLeft: share(2) },
  line: { fontSize: share(3.5), lineHeight: share(5), color: color._6C767F },
  alarm: { fontFamily: SourceSansProBold, color: color._DA291C },
  warning: { fontFamily: SourceSansProBold, color: color._FFB72D },
  pale: { color: color._C4CBD2 },
  strong: { fontFamily: SourceSansProBold, color: color._2D2F31 },
  large: { fontSize: share(4.5), lineHeight: share(6.5), color: color._171717 },
});
