/*
 * Spaces the parts of a form step. The gap between fields is set on their container, so fields
 * need no margins of their own.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  step: { paddingHorizontal: share(6), paddingTop: share(7), paddingBottom: share(4) },
  title: { fontSize: share(7), lineHeight: share(9) },
  subTitle: { marginTop: share(2), fontSize: share(4), lineHeight: share(5.5), color: theme.SECONDARY_TXT_COLOR },
  border: { marginLeft: 0, marginTop: share(4) },
  fields: { gap: share(4), marginTop: share(6) },
  button: { marginTop: share(5) },
});
