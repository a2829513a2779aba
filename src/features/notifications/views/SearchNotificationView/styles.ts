/*
 * Holds the screen background and the picture size for the notification search.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  picture: { width: share(85), height: share(85) },
});
