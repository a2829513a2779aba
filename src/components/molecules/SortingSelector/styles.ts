/*
 * Keeps icon, title and order name on one centred line.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * `flexShrink` on `order` lets a long name give way to the row's width, while icon and title keep
 * theirs.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(1) },
  icon: { width: share(4.5), height: share(4.5) },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._0073DA },
  order: { flexShrink: 1, fontSize: share(4), color: color._0073DA },
});
