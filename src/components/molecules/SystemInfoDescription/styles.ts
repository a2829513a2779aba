/*
 * Holds the measurements of the notice and the base look of its text. Both the plain text style
 * and the HTML branch of the component spread that record, so a change to it reaches both.
 */
import { StyleSheet } from 'react-native';

import { color, font, SourceSansProRegular, share, theme } from '@/theme';

/** A plain record: the HTML renderer reads no style sheets. */
export const text = {
  fontFamily: SourceSansProRegular,
  fontSize: font.SECONDARY_TEXT,
  color: theme.Neutral_Black_Color,
} as const;

/**
 * `content` takes the width that the picture or the logo leaves.
 */
export const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', marginVertical: share(1.25) },
  clubLogo: { backgroundColor: color._transparent },
  picture: { width: 54, height: 54, margin: share(1.25) },
  content: { flex: 1, justifyContent: 'center', marginTop: share(1.25), paddingLeft: share(1.25) },
  text: { ...text, flexShrink: 1, marginLeft: share(2.75) },
  htmlBox: { marginLeft: share(2.75) },
  bulletLine: { flexDirection: 'row' },
  dotBox: { marginLeft: share(5) },
  dot: { fontSize: share(1) },
});
