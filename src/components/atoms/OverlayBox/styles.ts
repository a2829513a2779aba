/*
 * Centres the box: `scrolling` does not grow, so short content leaves room to share above and
 * below.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    justifyContent: 'center',
    // Clear of the system's bars.
    paddingVertical: share(13),
    backgroundColor: theme.OVERLAY_BG_COLOR,
  },
  scrolling: { flexGrow: 0 },
  scrolled: { alignItems: 'center' },
});
