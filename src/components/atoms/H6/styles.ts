/*
 * The heading's font, size and colour, all taken from the theme module.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  text: { fontFamily: DomineRegular, fontSize: share(4.5), color: theme.PRIMARY_COLOR },
});
