/*
 * Styles of the page and its toolbars. The top block takes its height from its content and clips
 * it to the rounded lower corners. The sticky bar is out of the flow, so it covers the scrolled
 * content without moving it, and while it is faded out, untouchable lets touches through to the
 * header beneath.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color._f2f8fd },
  top: {
    flexBasis: 'auto',
    flexGrow: 0,
    flexShrink: 0,
    overflow: 'hidden',
    borderBottomLeftRadius: share(8),
    borderBottomRightRadius: share(8),
  },
  border: { width: share(88), marginTop: 0 },
  panel: { gap: share(4), marginTop: share(6), padding: share(6), backgroundColor: color._ffffff1a },
  sticky: { position: 'absolute', top: 0, left: 0, right: 0 },
  untouchable: { pointerEvents: 'none' },
  clear: { backgroundColor: color._transparent },
  light: { color: color._WHITE },
});
