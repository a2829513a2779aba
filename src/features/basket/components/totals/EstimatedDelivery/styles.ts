/*
 * Sets out the delivery row, where the label may shrink so that a long text wraps inside the row
 * instead of running past its edge.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  calendar: { marginRight: share(2), fontSize: share(5), color: theme.PRIMARY_TEXT_COLOR },
  label: { flexShrink: 1, fontSize: share(3.5) },
  date: { marginLeft: share(2), fontFamily: SourceSansProSemiBold, fontSize: share(4) },
});
