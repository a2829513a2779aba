/*
 * Styles a screen-filling page whose raised top block casts a shadow on what follows, with the
 * help strip pinned to the lower edge.
 */
import { StyleSheet } from 'react-native';

import { color, share, shareOfHeight, theme } from '@/theme';

/**
 * The top block sets both elevation, for the shadow on Android, and the offset, opacity and radius
 * that iOS goes by.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  top: {
    zIndex: 1,
    paddingBottom: share(2),
    borderBottomLeftRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: theme.Header_Background_color,
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.12,
    shadowRadius: 6,
    elevation: 6,
  },
  /** Along the screen's lower edge, from which the button's height is reckoned. */
  help: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  helpButton: { right: share(6), bottom: shareOfHeight(15) },
});
