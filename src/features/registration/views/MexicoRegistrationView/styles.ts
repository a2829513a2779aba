/*
 * Styles of the wizard's screen; the spacer keeps the end of a form clear of the floating help
 * button.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  roomForHelpButton: { height: share(18) },
});
