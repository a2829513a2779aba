/*
 * Sets the looks of a filter row.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * `flex: 1` gives the text all the width left over, which keeps the controls aligned at the end of
 * the rows.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(3), paddingVertical: share(2) },
  picture: { width: share(14), height: share(8), borderRadius: share(2.5), overflow: 'hidden' },
  text: { flex: 1, fontSize: share(4), color: color._Neutral_Black },
  disabled: { color: color._Disable_Text },
});
