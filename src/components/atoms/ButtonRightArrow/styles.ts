/*
 * Styles the pill, its two texts, its arrow and their disabled look.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Shared so that title and second text stand equally high. Without `as const`, `textAlign` would
 * widen to string and no longer fit the style type.
 */
const text = {
  fontSize: share(4.5),
  lineHeight: share(6.5),
  textAlign: 'left',
  color: theme.SECONDARY_COLOR,
} as const;

/**
 * `title` may shrink and `subTitle` may not, so a long title is cut before the amount beside it.
 * `normal` and `disabled` hold the shadow's colour and `shadow` the rest, which is the part that
 * `hideShadow` leaves out.
 */
export const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    borderRadius: share(25),
    paddingHorizontal: share(8),
    paddingVertical: share(3.75),
    elevation: 0,
  },
  normal: { backgroundColor: color._0073DA, shadowColor: color._0073DA },
  disabled: { backgroundColor: color._E0E4E8, shadowColor: color._E0E4E8 },
  shadow: { shadowOffset: { width: 0, height: share(1) }, shadowOpacity: 0.3, shadowRadius: share(1) },
  loader: { flex: 1 },
  texts: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  title: { ...text, fontFamily: SourceSansProSemiBold, flexShrink: 1 },
  subTitle: { ...text, fontFamily: SourceSansProRegular, flexShrink: 0, marginLeft: share(3.5) },
  disabledText: { color: color._6C767F },
  notice: { color: color._fff, fontSize: share(5) },
  iconHolder: { paddingLeft: share(1.5), alignSelf: 'flex-end' },
  icon: { fontSize: share(6), color: color._fff },
});
