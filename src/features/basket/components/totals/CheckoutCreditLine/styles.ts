/*
 * Arranges the credited line as a row whose left side takes the spare width, so a long name wraps
 * and the amount stays at the right edge. The amount and the quantity's border share one colour.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  frame: { paddingVertical: share(4) },
  picture: { width: share(18), height: share(18) },
  detail: { flex: 1, flexDirection: 'row', columnGap: share(2), marginLeft: share(3) },
  left: { flex: 1 },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  right: { alignItems: 'flex-end', rowGap: share(2) },
  total: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: color._DA291C },
  quantity: { borderWidth: 1, borderColor: color._DA291C, backgroundColor: color._FCEBEA },
});
