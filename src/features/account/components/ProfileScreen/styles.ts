/*
 * `flexGrow` lets a short form fill the screen's height.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  content: { flexGrow: 1, paddingBottom: share(6) },
});
