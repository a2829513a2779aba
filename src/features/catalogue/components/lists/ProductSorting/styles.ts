/*
 * Caps the height of the sorting panel and lets it shrink, so that a long list of options scrolls
 * between the title and the ruled-off button row.
 */
import { StyleSheet } from 'react-native';

import { color, share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    maxHeight: shareOfHeight(82),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  close: { fontSize: share(6), color: color._BLACK },
  buttons: {
    alignItems: 'flex-end',
    paddingHorizontal: share(6),
    paddingVertical: share(4),
    borderTopWidth: 2,
    borderTopColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR,
  },
});
