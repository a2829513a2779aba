/*
 * Holds the look of the notification popup, with two bases that the text and image styles build
 * on.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * `as const` keeps 'center' a literal type; widened to string, it would no longer fit `textAlign`
 * in the style sheet.
 */
const text = { fontFamily: SourceSansProRegular, textAlign: 'center', color: theme.PRIMARY_TEXT_COLOR } as const;

/**
 * Centring and vertical margin common to the three image shapes, which add their own size.
 */
const image = { alignSelf: 'center', marginVertical: share(5) } as const;

/**
 * The bases are spread first, so that an entry can override them. `manualImage` needs `overflow:
 * 'hidden'` for its rounded corners to clip the picture.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  closeIcon: { color: theme.PRIMARY_COLOR, fontSize: share(7) },
  container: { marginTop: share(2) },
  title: { fontFamily: DomineRegular, fontSize: share(7), lineHeight: share(9), color: theme.PRIMARY_COLOR },
  body: { paddingHorizontal: 0 },
  subTitle: { ...text, marginTop: share(2), fontSize: share(4.5), lineHeight: share(6) },
  image: { ...image, width: '100%', aspectRatio: 1 },
  manualImage: {
    ...image,
    width: share(70),
    height: share(70),
    borderRadius: share(4),
    overflow: 'hidden',
    backgroundColor: color._WHITE,
  },
  targetImage: { ...image, width: share(48), height: share(33.25) },
  description: { ...text, fontSize: share(4), lineHeight: share(5.5) },
  footer: { alignSelf: 'stretch', gap: share(2) },
  lead: { alignSelf: 'stretch' },
  closeText: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    fontWeight: '600',
    color: theme.PRIMARY_COLOR,
  },
  helpline: { marginHorizontal: 0, backgroundColor: color._WHITE },
  helplineText: { color: theme.PRIMARY_COLOR },
});
