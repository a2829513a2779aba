/*
 * Styles of the feedback form.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * The side margins sit on the single blocks, not on the scroll container, so a new block needs its
 * own.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  heading: {
    marginHorizontal: share(6),
    marginTop: share(6),
    fontFamily: DomineBold,
    fontSize: share(5),
    color: color._171717,
  },
  border: { marginHorizontal: share(6) },
  wave: { marginLeft: 0 },
  field: { margin: share(6) },
  send: { marginHorizontal: share(6), marginBottom: share(6) },
});
