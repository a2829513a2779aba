/*
 * Lays title and link out at the two ends of a row, where titleBox may shrink so that a long title
 * does not push the link out.
 */
import { StyleSheet } from 'react-native';

import { DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: share(4) },
  titleBox: { flexShrink: 1 },
  title: { fontFamily: DomineBold, fontSize: share(4.5), lineHeight: share(6), letterSpacing: 0 },
  link: { fontFamily: SourceSansProSemiBold, letterSpacing: 0, color: theme.PRIMARY_COLOR },
});
