/*
 * Holds the strip's spacing, its tint for each kind, and the picture and text sizes.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * The names discount, points and delivery are looked up by kind, so renaming one here breaks its
 * tag.
 */
export const styles = StyleSheet.create({
  tag: { marginTop: share(3), marginHorizontal: share(6), paddingHorizontal: share(3), paddingVertical: share(1) },
  discount: { backgroundColor: color._FFF9DB },
  points: { backgroundColor: color._F7F2FD },
  delivery: { backgroundColor: color._E5F1FB },
  picture: { width: share(9), height: share(9) },
  smallPicture: { width: share(6), height: share(6) },
  text: { fontSize: share(3.7) },
  pointsText: { fontFamily: SourceSansProSemiBold, fontSize: share(3.7), color: color._7119D9 },
});
