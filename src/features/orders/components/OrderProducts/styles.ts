/*
 * Lays out the row as two columns, 70% for the facts and 30% for the buttons. The pill is the
 * outlined button; filled and onFilled turn it into the solid one. These two belong together and
 * come after pill and caption in the style arrays, because later entries win: filled alone would
 * put primary-coloured text on a primary-coloured ground.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  frame: { paddingHorizontal: share(6) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: share(4) },
  left: { width: '70%', paddingRight: share(2) },
  right: { width: '30%', gap: share(2) },
  heading: { flexDirection: 'row', flexWrap: 'wrap', columnGap: share(3) },
  date: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  price: { fontSize: share(4), color: color._171717 },
  bold: { fontFamily: SourceSansProBold },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: share(1),
    paddingVertical: share(2),
    paddingHorizontal: share(2),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: theme.PRIMARY_COLOR,
    backgroundColor: color._WHITE,
  },
  filled: { backgroundColor: theme.PRIMARY_COLOR },
  caption: {
    flexShrink: 1,
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3.4),
    fontWeight: '600',
    color: theme.PRIMARY_COLOR,
  },
  onFilled: { color: color._WHITE },
  icon: { fontSize: share(3.6), color: theme.PRIMARY_COLOR },
});
