/*
 * Limits the sheet's height to `shareOfHeight(88)` and clips its content to the rounded upper
 * corners.
 */
import { StyleSheet } from 'react-native';

import { share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    maxHeight: shareOfHeight(88),
    overflow: 'hidden',
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
  },
});
