import { StyleSheet } from 'react-native';

import { color, share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  space: { height: shareOfHeight(10) },
  title: { color: theme.PRIMARY_COLOR },
  image: { width: share(57) },
  message: { color: theme.SECONDARY_TXT_COLOR },
  button: { backgroundColor: theme.PRIMARY_COLOR },
  buttonText: { color: color._WHITE },
});

/** Plain, so that the status bar takes its colour. */
export const overlay = { backgroundColor: color._f2f8fd };
