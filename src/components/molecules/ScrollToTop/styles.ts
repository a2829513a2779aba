/*
 * Floats a round button over the list; button sets its height on the screen and places its side.
 */
import { StyleSheet } from 'react-native';

import { color, commonFormStyles, share, shareOfHeight, theme } from '@/theme';

/**
 * The radius is half of the width, 6.5 of 13, which makes a circle. The card style is spread last,
 * so its keys win over those above.
 */
export const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: shareOfHeight(4.5),
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: share(13),
    height: share(13),
    borderRadius: share(6.5),
    backgroundColor: theme.PRIMARY_COLOR,
    ...commonFormStyles.cardStyle(10),
  },
  pressed: { backgroundColor: color._Tints_Blue1 },
});

/**
 * An absolute child without left or right follows alignSelf, which is how center works.
 */
export const places = StyleSheet.create({
  left: { left: share(6) },
  center: { alignSelf: 'center' },
  right: { right: share(6) },
});
