/*
 * Gives the returns and deposits section its margins and texts, and an add button drawn as an
 * outline whose border and text share the theme's primary colour.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  section: { marginTop: share(5), marginHorizontal: share(6) },
  title: { fontSize: share(6) },
  border: { marginLeft: 0 },
  none: { marginTop: share(4), fontSize: share(4), textAlign: 'center', color: color._6C767F },
  add: {
    marginTop: share(4),
    paddingHorizontal: share(4),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: theme.PRIMARY_COLOR,
  },
  addText: { color: theme.PRIMARY_COLOR },
});
