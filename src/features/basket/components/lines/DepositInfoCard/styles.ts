/*
 * Styles of the deposit card: a bordered row whose texts fill the width beside the picture, with
 * the stepper pushed to the bottom.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    columnGap: share(4),
    marginHorizontal: share(6),
    marginBottom: share(4),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: theme.CARD_BORDER_COLOR,
    backgroundColor: color._WHITE,
  },
  first: { marginTop: share(5) },
  picture: { width: share(24), height: share(26) },
  texts: { flex: 1, justifyContent: 'space-between', rowGap: share(2) },
});
