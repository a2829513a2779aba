import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  // The button for help floats over the end.
  content: { flexGrow: 1, paddingBottom: share(20) },
  roomForHelpButton: { height: share(25) },
});
