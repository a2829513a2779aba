/*
 * Styles of the banner's frame, its texts and the two forms of its link.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProRegular, share, theme } from '@/theme';

/**
 * Font and colour common to both links. The inline one sets no size, as nested text inherits that
 * of the title; the button below has to name it.
 */
const link = { fontFamily: SourceSansProBold, color: theme.PRIMARY_COLOR };

export const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(3),
    padding: share(4),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color._99C7F0,
    borderRadius: share(4),
    backgroundColor: color._F2F8FD,
  },
  texts: { flex: 1, gap: share(1) },
  title: { fontFamily: SourceSansProRegular, fontSize: share(4), lineHeight: share(5.5), color: color._171717 },
  inlineLink: link,
  linkBelow: { alignSelf: 'flex-start' },
  link: { ...link, fontSize: share(4), letterSpacing: 0 },
  description: { fontSize: share(3.5), lineHeight: share(5), color: theme.INPUT_TEXT_COLOR },
});
