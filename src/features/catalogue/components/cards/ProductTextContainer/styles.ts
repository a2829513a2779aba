/*
 * Sets the type and spacing of a product's name, prices and case size.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * `struck` spreads this and then sets its own font size, so 3.2 replaces 3.5 while the line height
 * of 4.6 stays.
 */
const secondary = { fontSize: share(3.5), lineHeight: share(4.6), color: theme.SUBTITLE_COLOR };

/**
 * `refund` holds a colour alone, so it must follow `price` or `secondary` in a style array to
 * show.
 */
export const styles = StyleSheet.create({
  nameBox: { marginBottom: share(1) },
  name: {
    fontFamily: SourceSansProBold,
    fontSize: share(4.2),
    lineHeight: share(5.4),
    color: color._171717,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: share(2) },
  price: { fontFamily: SourceSansProSemiBold, fontSize: share(5), lineHeight: share(7), color: color._171717 },
  refund: { color: theme.INPUT_ERROR },
  secondary,
  struck: { ...secondary, fontSize: share(3.2), textDecorationLine: 'line-through' },
});
