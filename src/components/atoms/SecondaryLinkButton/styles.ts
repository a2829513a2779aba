/*
 * Styles for a centred row of icon and text in the primary colour; the negative `scaleX` mirrors
 * the icon left to right.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: share(1) },
  icon: { color: theme.PRIMARY_COLOR, marginRight: share(2.5), transform: [{ scaleX: -1 }] },
  text: { fontFamily: SourceSansProSemiBold, fontSize: share(3.5), color: theme.PRIMARY_COLOR },
});
