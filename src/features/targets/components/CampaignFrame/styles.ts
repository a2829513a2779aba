/*
 * Styles for the frame that campaign cards share, with the measures taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { color, commonFormStyles, DomineRegular, share } from '@/theme';

/**
 * The pictures are absolute and fill a box of fixed height, so they stack without moving the
 * footer. The card's right margin is half its left one; a lone card gets the other 3 shares from
 * the carousel's padding. The tag reaches past the right edge and lets touches through.
 */
export const styles = StyleSheet.create({
  card: {
    ...commonFormStyles.cardStyle(),
    marginLeft: share(6),
    marginRight: share(3),
    marginVertical: share(3),
    borderRadius: share(5),
    shadowColor: color._00000033,
  },
  pictures: {
    height: share(43),
    // A browser would drag the picture in place of the carousel.
    pointerEvents: 'none',
    overflow: 'hidden',
    borderTopLeftRadius: share(5),
    borderTopRightRadius: share(5),
  },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  footer: { gap: share(2), paddingHorizontal: share(5), paddingVertical: share(4) },
  title: { fontFamily: DomineRegular },
  subtitle: { fontSize: share(4) },
  foot: { gap: share(3), paddingTop: share(2) },
  button: { borderRadius: share(25) },
  outlined: { borderWidth: 1, borderColor: color._0073DA },
  tag: { position: 'absolute', top: share(3), left: 0, right: -share(7), pointerEvents: 'none' },
});
