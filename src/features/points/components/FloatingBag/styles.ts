/*
 * Shapes a bottom sheet with rounded top corners.
 */
import { StyleSheet } from 'react-native';

import { share, shareOfHeight, theme } from '@/theme';

/**
 * overflow hidden clips children both at those corners and beyond the maximum height.
 */
export const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    maxHeight: shareOfHeight(88),
    padding: share(6),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    overflow: 'hidden',
    backgroundColor: theme.SECONDARY_COLOR,
  },
});
