/*
 * Styles shared by the menu, its icons and the log-out question. `clubLogo` fixes both width and
 * height, so the picture and the empty view that replaces it take the same room and the row's name
 * doesn't shift.
 */
import { StyleSheet } from 'react-native';

import { DomineSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  menu: { flex: 1 },
  roomForHelpButton: { paddingBottom: share(14) },
  section: { paddingVertical: share(4) },
  title: {
    marginHorizontal: share(6),
    marginBottom: share(1),
    fontFamily: DomineSemiBold,
    fontSize: share(5),
    fontWeight: '600',
    color: theme.PRIMARY_TEXT_COLOR,
  },
  separator: { marginHorizontal: share(6) },
  icon: { fontSize: share(6), color: theme.PRIMARY_COLOR },
  arrow: { fontSize: share(4.5), color: theme.PRIMARY_COLOR },
  clubLogo: { width: share(5.5), height: share(5.5) },
  language: { alignSelf: 'center' },

  question: { fontSize: share(7.5), lineHeight: share(8.5) },
});
