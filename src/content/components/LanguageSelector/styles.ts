/*
 * Look of the language button; alignSelf puts it at the end edge of a column unless the caller
 * overrides it.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: share(1.5),
    paddingVertical: share(3),
    paddingHorizontal: share(6),
  },
  text: { fontSize: 14, textAlign: 'right', color: theme.PRIMARY_TEXT_COLOR },
});
