/*
 * Styles of the order line card. The text column takes the free width, so price and quantity stay
 * at the right edge however short the name is.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The badge is positioned absolutely, so it overlaps the picture's top edge without moving it.
 * Entry red sets just a colour because it serves both the dot and the price.
 */
export const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: share(3), marginVertical: share(4) },
  picture: { width: share(18), height: share(18) },
  badge: { position: 'absolute', top: share(-1.9), left: 0 },
  texts: { flex: 1 },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  grey: { color: color._6C767F },
  red: { color: color._DA291C },
  amberDot: { fontSize: share(2), color: color._FFB72D },
  tag: {
    marginVertical: 0,
    paddingHorizontal: share(3),
    borderTopRightRadius: share(6),
    borderBottomRightRadius: share(6),
  },
  tagText: { fontFamily: SourceSansProBold, fontSize: share(3.5), lineHeight: share(4.5) },
  figures: { alignItems: 'flex-end', gap: share(2) },
  yellowFrame: { borderWidth: 1, borderColor: color._FFE14A },
  redFrame: { borderWidth: 1, borderColor: color._DA291C },
});
