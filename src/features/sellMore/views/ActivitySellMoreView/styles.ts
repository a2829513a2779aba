/*
 * Lays out the tab's page, with its footer spacing and the height of the back-to-top button.
 */
import { StyleSheet } from 'react-native';

import { color, share, shareOfHeight } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color._WHITE },
  content: { paddingTop: share(5) },
  footer: { gap: share(4), marginTop: share(5) },
  backToTop: { bottom: shareOfHeight(14) },
});
