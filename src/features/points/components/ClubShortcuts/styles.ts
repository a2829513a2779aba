/*
 * Gives every shortcut the same share of the row through flex, whatever the length of its label.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The circle's radius is half its side, 7 against 14, so both must change together to keep it
 * round.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: share(5) },
  shortcut: { flex: 1, alignItems: 'center', gap: share(2) },
  circle: {
    width: share(14),
    height: share(14),
    borderRadius: share(7),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.PRIMARY_COLOR,
  },
  icon: { width: share(7), height: share(7) },
  label: { fontFamily: SourceSansProSemiBold, fontSize: share(3.5), textAlign: 'center', color: theme.PRIMARY_COLOR },
});
