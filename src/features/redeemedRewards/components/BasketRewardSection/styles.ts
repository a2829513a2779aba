/*
 * Spacing, sizes and the hint's font for one section; each length other than zero or the full
 * width is scaled through share.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  section: { marginTop: share(6), marginHorizontal: share(6) },
  title: { fontSize: share(6) },
  wave: { marginLeft: 0 },
  hint: { fontFamily: SourceSansProSemiBold, color: theme.PRIMARY_COLOR },
  points: { width: '100%', marginTop: share(6), marginBottom: 0, marginHorizontal: 0 },
});
