/*
 * Styles of the returns screen. The content's bottom padding adds barHeight to a share of the
 * screen, which leaves room below the last item.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, share, shareOfHeight } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._F3F5F6 },
  content: { paddingBottom: barHeight + share(20) },
  heading: { marginTop: share(3), marginHorizontal: share(6) },
  title: { fontSize: share(6) },
  subTitle: { fontSize: share(4), color: color._171717 },
  border: { width: share(88) },
  backToTop: { bottom: shareOfHeight(16.5) },
});
