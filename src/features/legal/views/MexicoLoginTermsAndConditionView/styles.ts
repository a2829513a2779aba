/*
 * Styles of the Mexican screen: two buttons side by side at the bottom, and a dialog whose buttons
 * are stacked.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * Shared look of both refusing buttons. The one on the screen adds rounding and padding; the one
 * in the dialog takes it as it is.
 */
const refusal = { borderWidth: 1, borderColor: color._DA291C, backgroundColor: theme.SECONDARY_COLOR };

/**
 * The button widths of 42% and 54% leave 4% as the gap between them. column-reverse puts the
 * dialog's first button at the bottom.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  content: { flexGrow: 1, paddingHorizontal: share(6), paddingVertical: share(6) },
  divider: { marginVertical: share(6) },

  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: share(6),
    paddingVertical: share(4),
  },
  reject: { width: '42%' },
  refusal: { ...refusal, borderRadius: share(25), paddingVertical: share(3.75) },
  refusalText: { color: color._DA291C },
  accept: { width: '54%' },
  acceptBody: { paddingHorizontal: share(5) },
  /** Above the buttons. */
  help: { bottom: share(24) },

  warningIcon: { fontSize: share(14), color: color._DA291C },
  stackedButtons: { flexDirection: 'column-reverse', alignItems: 'stretch', gap: share(3) },
  goBack: { backgroundColor: theme.PRIMARY_COLOR },
  goBackText: { color: theme.SECONDARY_COLOR },
  closeAccount: refusal,
});
