/*
 * Styles of the deposits screen, sized by the theme's share helper, not fixed pixels.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  heading: { marginTop: share(4) },
  empty: { paddingVertical: share(10) },
  backToTop: { bottom: share(28) },
});
