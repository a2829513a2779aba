/*
 * Splits the header into two equal halves, since title and button both have `flex: 1`.
 */
import { StyleSheet } from 'react-native';

import { DomineBold, share, theme } from '@/theme';

/**
 * `paddingBottom` overrides the general `padding` for its side, whatever their order.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: share(6), paddingBottom: share(3) },
  title: { flex: 1, fontFamily: DomineBold, fontSize: share(5), color: theme.PRIMARY_COLOR },
  close: { flex: 1, alignItems: 'flex-end' },
});
