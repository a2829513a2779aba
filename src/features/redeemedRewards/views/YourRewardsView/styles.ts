/*
 * Styles of the redeemed rewards screen. The band moves up by 4 shares and pads its top by 8, so
 * its content still starts 4 below the header's edge.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  // It reaches up behind the header's round corners.
  band: {
    zIndex: -1,
    marginTop: -share(4),
    marginBottom: share(2),
    paddingTop: share(8),
    paddingBottom: share(4),
    borderBottomLeftRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._F2F8FD,
  },
  list: { flex: 1 },
  footer: { gap: share(4), padding: share(6), paddingBottom: share(20) },
});
