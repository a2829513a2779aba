/*
 * Padding, type and bar height for the monthly layered card; the bar keeps equal space above and
 * below.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  card: { paddingHorizontal: share(6) },
  bought: { fontFamily: SourceSansProBold, fontSize: share(3.75), color: color._171717 },
  bar: { height: share(12), marginVertical: share(3) },
  step: { fontSize: share(2.5), color: color._171717 },
});
