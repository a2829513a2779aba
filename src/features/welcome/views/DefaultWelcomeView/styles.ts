import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  copyright: { alignItems: 'center', marginHorizontal: 0 },
  /** Keeps clear of the chat button that floats over the end of the page. */
  aboveChat: { marginBottom: share(20) },
});
