/*
 * Holds the sheet at the lower edge of a dimmed overlay. It grows with its content up to its
 * maximum height, and only the upper corners are round. Android draws its shadow from the
 * elevation, iOS from the shadow values.
 */
import { StyleSheet } from 'react-native';

import { share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: theme.OVERLAY_BG_COLOR },
  sheet: {
    flexShrink: 1,
    maxHeight: shareOfHeight(60),
    paddingTop: share(6),
    paddingHorizontal: share(3),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
    shadowColor: theme.PRIMARY_TEXT_COLOR,
    shadowOffset: { width: 1, height: 1 },
    shadowOpacity: 0.4,
    shadowRadius: 3,
    elevation: 5,
  },
});
