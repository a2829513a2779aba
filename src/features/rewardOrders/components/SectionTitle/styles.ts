/*
 * Holds the styles of the section heading; the container's bottom margin sets the gap to what
 * follows.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginBottom: share(4) },
  title: { fontSize: share(7), lineHeight: share(9) },
  subTitle: { marginBottom: share(2), fontSize: share(4), color: theme.SECONDARY_TXT_COLOR },
  border: { marginLeft: 0 },
});
