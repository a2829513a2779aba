/*
 * Hangs the badge over its parent's upper right corner by negative offsets. Short text gives a
 * circle, as the radius is half of the height and of the least width; longer text widens it to a
 * pill.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { position: 'absolute', top: -share(2), right: -share(2) },
  badge: {
    minWidth: share(5),
    height: share(5),
    borderRadius: share(2.5),
    paddingHorizontal: share(1),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color._DA291C,
  },
  text: { fontFamily: SourceSansProBold, fontSize: share(3), lineHeight: share(4), color: theme.SECONDARY_COLOR },
});
