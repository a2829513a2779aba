/*
 * Styles the head of a sheet. The header has no padding on the right, so the close button and the
 * border box each bring that margin themselves. A long title shrinks instead of pushing the button
 * out.
 */
import { StyleSheet } from 'react-native';

import { DomineBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  header: {
    paddingTop: share(6),
    paddingLeft: share(6),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: share(4) },
  title: { flexShrink: 1, fontFamily: DomineBold, fontSize: share(5), color: theme.PRIMARY_COLOR },
  close: { marginRight: share(6) },
  borderBox: { alignItems: 'center', marginRight: share(6) },
  border: { marginLeft: 0 },
});
