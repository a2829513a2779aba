/*
 * Styles of an onboarding slide: centred texts in white, with the excerpt in yellow to set it
 * apart. The body's style is separate because it goes to the HTML text as textStyle.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

/** A plain record for the markup. */
export const bodyText = {
  fontSize: share(4.5),
  lineHeight: share(6.5),
  textAlign: 'center',
  color: color._WHITE,
} as const;

/**
 * The gap spaces only the parts that are drawn, so a missing title or excerpt leaves no hole.
 */
export const styles = StyleSheet.create({
  slide: { flex: 1, justifyContent: 'center', gap: share(4), paddingHorizontal: share(7) },
  title: { fontSize: share(7), lineHeight: share(9), textAlign: 'center', color: color._WHITE },
  excerpt: {
    fontFamily: DomineBold,
    fontSize: share(5.5),
    lineHeight: share(7.5),
    textAlign: 'center',
    color: color._Primary_Yellow,
  },
  picture: { width: share(70), height: share(70), alignSelf: 'center' },
});
