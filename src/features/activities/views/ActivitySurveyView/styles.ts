/*
 * Styles of one survey row: the bordered card and the space around it.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * The top padding of `card` overrides its general one, 9 shares against 4. `completedTitle`
 * changes the colour alone, so it is laid over `title`.
 */
export const styles = StyleSheet.create({
  row: { paddingTop: share(2), paddingBottom: share(5), paddingHorizontal: share(6) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(4),
    padding: share(4),
    paddingTop: share(9),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: theme.CARD_BORDER_COLOR,
  },
  picture: { width: share(24), height: share(24) },
  texts: { flex: 1, gap: share(2) },
  title: { fontFamily: DomineBold, fontSize: share(4.5), color: color._0073DA },
  completedTitle: { color: color._171717 },
  content: { fontSize: share(3.75), color: color._171717 },
});
