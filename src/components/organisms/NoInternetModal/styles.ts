import { StyleSheet } from 'react-native';

import { noInternetModalStyles, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  title: { fontSize: share(8), lineHeight: share(9.5), color: theme.PRIMARY_COLOR },
  message: { fontSize: share(4), color: noInternetModalStyles.MESSAGE_TXT_COLOR },
  image: { height: share(60) },
  button: { backgroundColor: theme.PRIMARY_COLOR },
  buttonText: { color: theme.SECONDARY_COLOR },
  helpline: { marginHorizontal: share(6) },
  /** The English texts are the shortest. */
  englishHelpline: { marginHorizontal: share(9) },
});

/** Plain, so that the status bar takes its colour. */
export const overlay = { backgroundColor: noInternetModalStyles.MODAL_BG_COLOR };
