/*
 * Styles both the popup's frame and the parts placed in it.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share } from '@/theme';

/**
 * `scrolled` has `flexGrow` so that short content still fills the height; without it the `flex: 1`
 * of `container` would have no spare room in which to centre the card's content. Longer content
 * grows past that and scrolls.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  closeRow: { flexDirection: 'row', justifyContent: 'flex-end' },
  close: {
    width: share(6),
    height: share(6),
    marginRight: share(4),
    marginTop: share(6),
    marginBottom: share(1),
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { color: color._WHITE },
  scrolled: { flexGrow: 1 },
  header: { alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: DomineRegular, fontSize: 32, fontWeight: '400', textAlign: 'center', color: color._fff },
  container: { flex: 1, justifyContent: 'center', margin: share(6), borderRadius: share(6) },
  body: { justifyContent: 'center', minHeight: 100, paddingHorizontal: share(4) },
  footer: { alignItems: 'center', justifyContent: 'center', marginTop: share(6) },
});
