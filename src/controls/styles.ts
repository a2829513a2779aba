/*
 * One style sheet with the spacing, corners and colors of a page of samples, its colors taken from
 * the theme.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * The negative margin of `wholeWidth` matches the `share(4)` paddings of `content` and `section`
 * taken together, so a child inside both can reach past them.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color._F2F8FD },
  content: { padding: share(4), gap: share(4) },
  underline: { marginLeft: 0, marginBottom: share(2) },
  section: { gap: share(4), padding: share(4), borderRadius: share(4), backgroundColor: theme.PRIMARY_BG_COLOR },
  heading: { fontFamily: DomineBold, color: theme.SECONDARY_TXT_COLOR },
  example: { gap: share(1) },
  group: { gap: share(4) },
  wholeWidth: { marginHorizontal: -share(8) },
  opener: { borderRadius: share(25), backgroundColor: color._E5F1FB },
  openerText: { color: theme.PRIMARY_COLOR },
  caption: { fontSize: share(2.8), color: theme.SUBTITLE_COLOR },
});
