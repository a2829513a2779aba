/*
 * Styles of the tab button, its icon box, label and badge. The focused variants are laid over the
 * plain ones, so they name only what changes. The badge row precedes the icon box in the tree and
 * needs its zIndex to stay on top where the badge hangs down over the box.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: share(4) },
  content: { minWidth: share(14) },
  badgeRow: { alignItems: 'flex-end', zIndex: 1 },
  iconBox: {
    alignItems: 'center',
    paddingHorizontal: share(1.5),
    paddingVertical: share(1.8),
    borderRadius: share(4),
  },
  iconBoxFocused: {
    backgroundColor: color._0073DA,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.6,
    shadowRadius: 8,
    elevation: 8,
  },
  label: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3),
    lineHeight: share(4),
    color: color._0073DA,
  },
  labelFocused: { color: color._WHITE },

  badge: { top: -share(1), right: -share(1) },
  wideBadge: { top: -share(1), right: -share(1.5) },
  badgeFocused: { borderWidth: 1, borderColor: color._0073DA },
});
