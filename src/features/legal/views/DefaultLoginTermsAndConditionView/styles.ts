/*
 * Styles of the view in this folder; share scales the spacing, and flexGrow lets short content
 * fill the scroll area.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

/**
 * The helpline and footer give up their side margins because content already pads them by
 * share(6).
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  content: { flexGrow: 1, paddingHorizontal: share(6), paddingVertical: share(6) },
  divider: { marginVertical: share(6) },
  help: { marginTop: share(4) },
  next: { marginTop: share(8), marginBottom: share(6) },
  helpline: { marginHorizontal: 0 },
  footer: { marginHorizontal: 0 },
});
