/*
 * Holds the spacing and heading size of the notification settings screen.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

/**
 * The padding sits on the scrolled content, so it moves with the cards and does not narrow the
 * scroll area.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  content: { paddingHorizontal: share(6), paddingVertical: share(7) },
  heading: { fontSize: share(7), lineHeight: share(9) },
  border: { marginLeft: 0, marginVertical: share(4) },
});
