/*
 * Styles of the offer's detail screen, sized by share() from the theme.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The action area adds barHeight to its bottom padding to keep its buttons clear of the bar, and
 * toTop adds it to a larger share, which lifts the scroll button higher still.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  content: { gap: share(3), padding: share(6) },
  picture: { alignSelf: 'center', width: share(88), height: share(44) },
  title: { fontFamily: DomineBold, fontSize: share(5.5), color: color._171717 },
  text: { fontSize: share(4), lineHeight: share(5.5), color: color._171717 },
  name: { fontFamily: SourceSansProSemiBold },
  wave: { marginLeft: 0 },
  action: { paddingHorizontal: share(6), paddingTop: share(3), paddingBottom: barHeight + share(6) },
  toTop: { bottom: barHeight + share(24) },
});
