/*
 * Sets weight and slant to normal explicitly, beside the theme's font, size and colour.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  text: {
    fontFamily: DomineRegular,
    fontSize: share(10),
    fontWeight: '400',
    fontStyle: 'normal',
    color: theme.PRIMARY_TEXT_COLOR,
  },
});
