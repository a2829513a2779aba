/*
 * Styles for both components of the reward screen, with most sizes passed through `share` and
 * colours taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, DomineBold, SourceSansProBold, share, theme } from '@/theme';

/**
 * `end` belongs on the scroll view's content, so its padding scrolls along below the footer.
 * `caption` may shrink, which lets two long captions wrap within one row.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  end: { paddingBottom: barHeight },
  content: { gap: share(3), padding: share(6) },
  picture: { alignSelf: 'center', width: share(60), height: share(60) },
  name: { fontFamily: DomineBold, fontSize: share(6), color: color._171717 },
  price: { fontFamily: SourceSansProBold, fontSize: share(6), color: theme.PRIMARY_COLOR },
  topUp: { gap: share(1), padding: share(4), borderRadius: share(4), backgroundColor: color._F2F8FD },
  topUpRow: { flexDirection: 'row', justifyContent: 'space-between', gap: share(3) },
  caption: { flexShrink: 1, fontSize: share(3.5), color: color._6C767F },
  figure: { fontFamily: SourceSansProBold, fontSize: share(5), color: color._171717 },
  add: { width: '100%' },
  wave: { marginLeft: 0 },
});
