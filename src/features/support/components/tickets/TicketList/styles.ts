/*
 * Styles for the ticket list screen, where the empty view's flex keeps the footer at the bottom.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

/**
 * row-reverse swaps the button's title and icon, hence the icon's padding on the right.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  rows: { paddingVertical: share(3) },
  empty: { flex: 1 },
  emptyPicture: { width: share(50), height: share(50) },
  footer: { paddingHorizontal: share(6), paddingVertical: share(4) },
  button: { flexDirection: 'row-reverse', justifyContent: 'center' },
  buttonIcon: { alignSelf: 'center', paddingLeft: 0, paddingRight: share(2) },
  buttonTitle: { flex: -1 },
});
