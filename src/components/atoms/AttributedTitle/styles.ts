/*
 * Both texts share their font, size and spacing and differ only in weight, 600 against 400.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProRegular, share } from '@/theme';

const text = { fontFamily: SourceSansProRegular, fontSize: share(4), letterSpacing: 0.5 };

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  first: { ...text, fontWeight: '600' },
  second: { ...text, fontWeight: '400' },
});
