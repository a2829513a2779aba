/*
 * Divides the width by flex: the icon gets one part of eight and the content seven, which label
 * and arrow then split five to one.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: share(4.5), paddingHorizontal: share(6) },
  icon: { flex: 1, justifyContent: 'center' },
  content: { flex: 7, flexDirection: 'row' },
  label: { flex: 5, justifyContent: 'center' },
  arrow: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4), fontWeight: '600' },
});
