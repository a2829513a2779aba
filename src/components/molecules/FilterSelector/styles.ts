/*
 * Sets the looks of the filter button and its badge.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * `badgePlace` keeps the badge in the row, after the title, with no offset.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(2) },
  icon: { width: share(4.5), height: share(4.5) },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._0073DA },
  badgePlace: { position: 'relative', top: 0, right: 0 },
  badge: { backgroundColor: color._0073DA },
});
