/*
 * Sets the greeting in a large heading font, aligned by its side margins.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginHorizontal: share(6), marginVertical: share(3) },
  text: { fontFamily: DomineRegular, fontSize: share(6), color: theme.INPUT_TEXT_COLOR },
});
