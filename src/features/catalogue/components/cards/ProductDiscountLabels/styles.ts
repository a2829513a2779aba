/*
 * Shapes the tags as strips that are square on the left and round on the right, and hangs the
 * badge slightly outside the corner of its parent. Colours are separate styles, added after the
 * base ones.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

/**
 * The percentage is taken out of the layout, so the badge's centring puts it over the middle of
 * the picture.
 */
export const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', rowGap: share(1) },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginVertical: 0,
    paddingLeft: share(2),
    paddingRight: share(3),
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    borderTopRightRadius: share(6),
    borderBottomRightRadius: share(6),
  },
  tagText: {
    flexShrink: 1,
    maxWidth: '100%',
    fontFamily: SourceSansProBold,
    fontSize: share(3.3),
    lineHeight: share(4.2),
  },
  small: { fontSize: share(3) },
  white: { color: color._WHITE },
  green: { backgroundColor: color._009639 },
  violet: { backgroundColor: color._French_Violet },
  lightBlue: { backgroundColor: color._E5F1FB },
  badge: { position: 'absolute', top: -share(2), left: -share(2), alignItems: 'center', justifyContent: 'center' },
  badgePicture: { width: share(12), height: share(12) },
  badgeText: { position: 'absolute', fontFamily: SourceSansProBold, fontSize: share(3.3), color: color._WHITE },
});
