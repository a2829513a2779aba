/*
 * Holds the card's layout and the base text style, message, which the bold line also builds on.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProRegular, SourceSansProSemiBold, share } from '@/theme';

/** A plain record: the HTML renderer reads no style sheets. */
export const message = {
  fontFamily: SourceSansProRegular,
  fontSize: share(3.7),
  textAlign: 'left',
  color: color._171717,
} as const;

/**
 * The border and background start in the same colour, so the outline shows only once the caller's
 * style gives them different ones. The bold entry copies message and changes just the font family,
 * which keeps size, colour and alignment equal in both lines.
 */
export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    paddingVertical: share(1),
    paddingRight: share(4),
    borderWidth: 1,
    borderColor: color._f2f8fd,
    borderRadius: share(4),
    backgroundColor: color._f2f8fd,
  },
  iconColumn: { width: share(12), height: share(12), alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: share(5.5), color: color._171717 },
  texts: { flex: 1, justifyContent: 'center', rowGap: share(1), paddingVertical: share(2.5) },
  bold: { ...message, fontFamily: SourceSansProBold },
  link: { alignSelf: 'flex-start', paddingVertical: share(1) },
  linkText: { fontFamily: SourceSansProSemiBold, fontSize: share(3.7), letterSpacing: 0, textAlign: 'left' },
});
