/*
 * Styles the row of one store, with its radio button moved to the far end by a reversed direction.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, SourceSansProSemiBold, share } from '@/theme';

/**
 * The disabled entries set nothing but a colour: they are applied on top of title and subTitle,
 * whose fonts and sizes stay in force.
 */
export const styles = StyleSheet.create({
  row: { paddingVertical: share(4), gap: share(2) },
  radioAtEnd: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: share(1) },
  /** As wide as the drawing of one that can't be chosen. */
  radio: { width: share(11) },
  texts: { flex: 1, gap: share(0.5) },
  title: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    lineHeight: share(6),
    textTransform: 'capitalize',
    color: color._171717,
  },
  subTitle: {
    width: '100%',
    paddingLeft: 0,
    fontFamily: SourceSansProRegular,
    fontSize: share(3.75),
    lineHeight: share(5),
    color: color._6C767F,
  },
  disabledTitle: { color: color._89959F },
  disabledSubTitle: { color: color._A5B0B9 },
});
