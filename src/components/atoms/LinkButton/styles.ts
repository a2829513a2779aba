/*
 * Centres text and link in the container; with no `flexDirection` set, they stack in a column.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  text: {
    fontFamily: SourceSansProRegular,
    fontSize: share(3.5),
    lineHeight: share(5),
    color: theme.PRIMARY_TEXT_COLOR,
  },
});
