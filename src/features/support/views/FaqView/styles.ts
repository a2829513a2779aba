/*
 * Styles of the questions screen; the picture gets a fixed square that its container centres.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  content: { paddingTop: share(3), paddingBottom: share(4) },
  border: { marginHorizontal: share(6), marginBottom: share(3) },
  wave: { marginLeft: 0 },
  pictureBox: { alignItems: 'center' },
  picture: { width: share(82), height: share(82) },
  footer: { marginBottom: 0 },
});
