/*
 * Styles the points badge as a pill in a row, with a small caption over a larger figure.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * withCaption widens only the right side, from share(1.5) to share(4), when the caption is shown.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2),
    padding: share(1.5),
    borderRadius: share(25),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  withCaption: { paddingRight: share(4) },
  caption: { fontSize: share(2.8), color: color._6C767F },
  figure: { fontFamily: DomineBold, fontSize: share(4.2), color: color._171717 },
});
