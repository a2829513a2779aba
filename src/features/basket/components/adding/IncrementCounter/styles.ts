/*
 * Layout of the stepper row. The buttons give up their own margins, so `columnGap` alone spaces
 * the row, and `quantity` serves both the plain text and the input, which keeps them equally wide.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: share(2) },
  button: { marginTop: 0, marginHorizontal: 0 },
  disabledButton: { borderColor: color._A5B0B9, backgroundColor: color._F3F5F6 },
  disabledIcon: { color: color._A5B0B9 },
  underline: { borderBottomWidth: 1, borderBottomColor: color._A5B0B9 },
  quantity: {
    width: share(11),
    paddingVertical: share(1),
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    textAlign: 'center',
    color: color._171717,
  },
});
