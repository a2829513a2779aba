import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: share(4) },
  button: {
    width: share(60),
    alignSelf: 'center',
    paddingVertical: share(3),
    borderRadius: share(8),
    backgroundColor: theme.SECONDARY_BUTTON_COLOR,
  },
  buttonText: { color: theme.SECONDARY_COLOR },
});
