import { StyleSheet } from 'react-native';

import { share, shareOfHeight, theme } from '@/theme';

/** How far the header's round corners reach over what scrolls below it. */
const overlap = share(6.2);

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  header: { zIndex: 1 },
  scroll: { marginTop: -overlap },
  content: { paddingTop: overlap, paddingBottom: share(37) },
  contentWithFooter: { paddingBottom: share(16) },
  scrollToTop: { bottom: shareOfHeight(12.5) },
  /** Along the lower edge, over all that follows. */
  help: { position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 1 },
  helpButton: { right: share(6), bottom: shareOfHeight(18) },
});
