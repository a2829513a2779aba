import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  button: { width: share(8), height: share(12.5), marginRight: share(2.5), justifyContent: 'center' },
  bell: { fontSize: share(6.5), color: theme.Header_Bell_Icon },
  // Wider than any count, which the bell's own width would cut.
  badge: { top: -9, right: 'auto', width: share(10), alignItems: 'flex-start' },
  count: { fontSize: share(3.25) },
});
