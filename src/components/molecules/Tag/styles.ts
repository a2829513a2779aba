/*
 * Lays out the ribbon at the right end of its row and builds its two folds from borders.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share, theme } from '@/theme';

/** The folded ends are triangles: a box without content, of whose borders one shows. */
const fold = share(2);
/**
 * Shared by both folds, so that they stay one colour.
 */
const foldColor = color._Neutral_Black;

/**
 * Each fold is a square of `fold` by `fold`, cut along its diagonal where two borders meet. With
 * the left border transparent, the bottom one of `upperFold` shows as the lower right half. In
 * `lowerFold` the top border shows as the upper left half. Widths that differ would change the
 * slant.
 */
export const styles = StyleSheet.create({
  tag: { width: '100%' },
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginHorizontal: share(5),
    shadowColor: theme.SHADOW_COLOR,
  },
  column: { flexShrink: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
  upperFold: {
    borderLeftWidth: fold,
    borderBottomWidth: fold,
    borderLeftColor: 'transparent',
    borderBottomColor: foldColor,
  },
  lowerFold: {
    borderRightWidth: fold,
    borderTopWidth: fold,
    borderRightColor: 'transparent',
    borderTopColor: foldColor,
  },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: share(1.5),
    paddingHorizontal: share(3),
    paddingVertical: share(1.5),
    borderTopRightRadius: share(3),
    borderBottomLeftRadius: share(3),
    backgroundColor: color._French_Violet,
  },
  text: {
    flexShrink: 1,
    fontFamily: DomineRegular,
    fontSize: share(4.5),
    letterSpacing: -0.5,
    textAlign: 'center',
    color: color._WHITE,
  },
  medal: { width: share(5), height: share(5) },
});
