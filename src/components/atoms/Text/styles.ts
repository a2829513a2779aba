/*
 * Styles for plain text: the default look, and the colour that a link puts over it.
 */
import { StyleSheet } from 'react-native';

import { font, SourceSansProRegular, theme } from '@/theme';

export const styles = StyleSheet.create({
  text: {
    fontFamily: SourceSansProRegular,
    fontSize: font.PRIMARY_TEXT,
    color: theme.PRIMARY_TEXT_COLOR,
  },
  link: { color: theme.PRIMARY_COLOR },
});
