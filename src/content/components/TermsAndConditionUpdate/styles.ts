/*
 * Lays out the terms block; its description and its plain link line share one text style, so a
 * change of font, size or line height reaches both.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProRegular, share } from '@/theme';

const text = { fontFamily: SourceSansProRegular, fontSize: share(4), lineHeight: share(5.5) };

export const styles = StyleSheet.create({
  title: { fontFamily: DomineBold, fontSize: share(5.5), lineHeight: share(7.5), color: color._Neutral_Black },
  description: { ...text, marginTop: share(2), color: color._Neutral_Black },
  border: { marginLeft: 0 },
  boxes: { gap: share(5), marginTop: share(5) },
  line: text,
  warning: { marginTop: share(4) },
  next: { marginTop: share(8) },
});
