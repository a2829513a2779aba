/*
 * Lays out the switch as a row of two buttons that share the width equally.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The filled style changes nothing but the background. The border already has the primary colour,
 * so it stays in place and the button keeps its size when switched on.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: share(3), marginHorizontal: share(6) },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: share(16),
    paddingLeft: share(3),
    paddingRight: share(1),
    borderWidth: 1,
    borderRadius: share(3),
    borderColor: theme.PRIMARY_COLOR,
    backgroundColor: color._WHITE,
    boxShadow: `0 2px 6px ${color._LIGHT_BLUE}`,
  },
  filled: { backgroundColor: theme.PRIMARY_COLOR },
  title: { flex: 1, fontFamily: SourceSansProSemiBold, fontSize: share(4) },
});
