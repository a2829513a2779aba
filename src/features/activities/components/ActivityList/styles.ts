/*
 * Styles of the activity page; the button's offset includes barHeight, which keeps it above the
 * bottom bar.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, share } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color._WHITE },
  header: { gap: share(5), paddingTop: share(5), paddingBottom: share(3) },
  footer: { gap: share(4), marginVertical: share(4) },
  backToTop: { bottom: barHeight + share(4) },
});
