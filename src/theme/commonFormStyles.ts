import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { color } from './color';
import { SourceSansProRegular } from './fonts';
import { share } from './sizes';

const styles = StyleSheet.create({
  resetContainer: {
    flex: 1,
    flexDirection: 'row',
    backgroundColor: color._Dull_Grey,
    borderRadius: share(4),
  },
  textStyle: {
    margin: share(4),
    fontSize: share(3),
    lineHeight: share(4),
    color: color._171717,
    fontFamily: SourceSansProRegular,
    textAlign: 'center',
  },
});

/** The shadow of a raised card, and nothing else: size, shape and colour are the card's own. */
function cardStyle(elevation = 3): ViewStyle {
  // Android draws the shadow of an elevation by itself, a browser knows no elevation.
  return Platform.OS === 'android'
    ? { elevation }
    : { shadowOpacity: 0.37, shadowRadius: 6.5, shadowOffset: { width: 0, height: elevation } };
}

/** The notice box with its text, and the raised card. */
export const commonFormStyles = { ...styles, cardStyle };
