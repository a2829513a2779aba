/*
 * Lays out both forms of the chip list. Inline, `beside` lets the chips take the width that the
 * clear button leaves them.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: share(6) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: share(6), paddingRight: share(4) },
  beside: { flex: 1 },
  clearAbove: { alignSelf: 'flex-end', marginRight: share(6), marginBottom: share(2) },
  clear: { fontFamily: SourceSansProSemiBold, letterSpacing: 0, color: theme.PRIMARY_COLOR },
});
