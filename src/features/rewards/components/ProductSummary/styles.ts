/*
 * Row styles, packed to the right by default; both texts may shrink, so long ones wrap within the
 * row.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: share(2) },
  title: { flexShrink: 1, fontSize: share(4), textAlign: 'right', color: color._6C767F },
  value: { flexShrink: 1, fontSize: share(5), textAlign: 'right', color: color._171717 },
});
