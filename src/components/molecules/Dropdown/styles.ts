/*
 * Styles of the box, its unfolding list and the error text. Box and list are drawn as one shape:
 * the list hangs at the box's lower edge, and the corners and borders where they meet are dropped
 * while it is open.
 */
import { StyleSheet } from 'react-native';

import { color, font, share, theme } from '@/theme';

const radius = share(2);

/**
 * Also the `top` of the list, so the two stay joined when the height changes.
 */
const boxHeight = share(11.5);

/**
 * Later entries of a style array win, so an open box with an error has the blue border of
 * `openBox`, and the error colour returns once it closes. `list` is absolute and pushes nothing
 * down, which is why the container needs `above` to cover what follows. The minimum width in
 * `listContent` lets short rows fill the list, while longer ones widen it and scroll sideways.
 */
export const styles = StyleSheet.create({
  container: { width: '100%' },
  above: { zIndex: 1 },
  box: {
    height: boxHeight,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius,
    borderColor: color._C4CBD2,
    backgroundColor: color._WHITE,
  },
  closedBox: {
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 3,
    elevation: 1,
  },
  openBox: { borderColor: color._0073DA, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  joinedBox: { borderBottomWidth: 0 },
  wrongBox: { borderColor: theme.INPUT_ERROR },
  selected: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: share(3),
  },
  text: { flexShrink: 1, fontSize: font.INPUT_TEXT, color: theme.INPUT_TEXT_COLOR },
  placeholder: { color: color._6C767F },
  arrows: { marginLeft: share(2), color: theme.INPUT_TEXT_COLOR },
  list: {
    position: 'absolute',
    top: boxHeight,
    width: '100%',
    maxHeight: share(60),
    borderWidth: 1,
    borderColor: color._C4CBD2,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: color._WHITE,
  },
  openList: { borderTopWidth: 0 },
  glow: {
    borderColor: color._0073DA,
    shadowColor: color._0073DA,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 4,
    elevation: 4,
  },
  listContent: { minWidth: '100%' },
  rows: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: share(3) },
  check: { marginLeft: share(2), color: color._0073DA },
  error: { marginTop: share(1.5), fontSize: font.PRIMARY_TEXT, color: theme.INPUT_ERROR },
});
