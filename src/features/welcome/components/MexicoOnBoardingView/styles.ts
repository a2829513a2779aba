/*
 * Styles the slider's dots and its slides. The texts take at least 37% of a slide's height, so on
 * a slide 500 high they get 185 or more and the animation fills the remaining 315 or less. Font
 * sizes are fixed.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  dot: { backgroundColor: color._1981DD },
  activeDot: { backgroundColor: color._Primary_Yellow },
  slide: { flex: 1, alignItems: 'center' },
  // What the texts need goes off its height.
  animation: { flex: 1, width: share(100) },
  texts: { minHeight: '37%', paddingTop: share(4.3), marginHorizontal: share(6.4) },
  title: {
    fontFamily: DomineRegular,
    fontSize: 28,
    lineHeight: 34,
    letterSpacing: -1,
    textAlign: 'center',
    color: color._WHITE,
  },
  message: {
    fontFamily: SourceSansProRegular,
    fontSize: 16,
    lineHeight: 22,
    marginTop: share(2),
    textAlign: 'center',
    color: color._WHITE,
  },
});
