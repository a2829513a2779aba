/*
 * Styles for a heading: a padded box with rounded upper corners, and text in the primary colour
 * that sets no size.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { paddingVertical: share(2.5), borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  text: {
    fontFamily: DomineRegular,
    lineHeight: share(8),
    letterSpacing: -1.2,
    textAlign: 'left',
    color: theme.PRIMARY_COLOR,
  },
});
