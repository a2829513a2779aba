/*
 * Styles of the video card, with sizes from `share` and colours from the theme.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, share } from '@/theme';

/**
 * `overflow: 'hidden'` cuts poster and veil to the rounded corners; without it they would show
 * square ones.
 */
export const styles = StyleSheet.create({
  card: { marginHorizontal: share(6) },
  picture: { height: share(50), borderRadius: share(5), overflow: 'hidden' },
  poster: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color._LIGHT_COLOR1,
  },
  icon: { padding: share(5), fontSize: share(15), color: color._WHITE },
  title: { marginTop: share(2), fontFamily: SourceSansProRegular, fontSize: share(4), color: color._171717 },
});
