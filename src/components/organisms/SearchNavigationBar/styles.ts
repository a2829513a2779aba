import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: share(2), zIndex: 1 },
  center: { flex: 1 },
  button: { width: share(8), alignItems: 'center' },
  icon: { fontSize: share(7.5), color: theme.Header_Icon_Color },
});
