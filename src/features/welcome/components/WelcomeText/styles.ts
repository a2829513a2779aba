/*
 * Splits the row 1.2 to 1 between texts and picture: of 220 points left after the gap, the texts
 * get 120 and the picture 100. The aspect ratio keeps the picture square.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(3) },
  texts: { flex: 1.2 },
  title: { fontFamily: DomineBold, fontSize: share(6), lineHeight: share(7.5), color: theme.PRIMARY_COLOR },
  subtitle: { fontSize: share(4), lineHeight: share(5.5), marginTop: share(2), color: color._Neutral_Black },
  icon: { flex: 1 },
  picture: { width: '100%', aspectRatio: 1 },
});
