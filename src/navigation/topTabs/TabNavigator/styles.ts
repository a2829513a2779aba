/*
 * Holds the styles of the tab row, its pages' frame and the loader, which lies over the pages
 * without taking room from them.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Later entries win in TabBar's style lists: tallLabel raises the line height from share(4.5) to
 * share(6) and leaves the rest. The bar must not grow, or it would take height from the pages.
 */
export const styles = StyleSheet.create({
  navigator: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  loader: { position: 'absolute', top: share(20), left: 0, right: 0 },
  bar: {
    flexGrow: 0,
    backgroundColor: theme.Header_Background_color,
    borderBottomWidth: 1,
    borderBottomColor: color._cce3f8,
  },
  tabs: { paddingHorizontal: share(2.5), gap: share(1) },
  tab: {
    paddingHorizontal: share(4),
    paddingVertical: share(2.5),
    borderTopLeftRadius: share(2.5),
    borderTopRightRadius: share(2.5),
    backgroundColor: color._WHITE,
  },
  focusedTab: { backgroundColor: color._0073DA },
  label: {
    fontFamily: SourceSansProRegular,
    fontSize: share(4),
    lineHeight: share(4.5),
    color: color._0073DA,
  },
  focusedLabel: { fontFamily: SourceSansProSemiBold, color: color._WHITE },
  tallLabel: { lineHeight: share(6) },
});
