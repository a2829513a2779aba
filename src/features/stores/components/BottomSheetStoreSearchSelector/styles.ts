/*
 * Looks of the store search sheet: its height, the search field in its different states, the list
 * and the notice for an empty search.
 */
import { StyleSheet } from 'react-native';

import { color, share, shareOfHeight, theme } from '@/theme';

/**
 * Shared by the states of the field. The border keeps its width in each of them, so the field does
 * not jump when its colours change; at rest it has the colour of the fill and cannot be seen.
 */
const field = { borderWidth: 1, borderColor: color._Dull_Grey, backgroundColor: color._Dull_Grey };

/**
 * The radius of clearCircle is half its side, 3.5 to 7, which makes it round.
 */
export const styles = StyleSheet.create({
  sheet: { height: shareOfHeight(88) },
  close: { fontSize: share(6), color: color._171717 },

  search: { paddingHorizontal: share(6), paddingTop: share(4), paddingBottom: share(4) },
  searchAboveList: { borderBottomWidth: 1, borderBottomColor: color._E0E4E8 },
  field,
  activeField: { ...field, borderColor: color._0073DA, backgroundColor: color._WHITE },
  filledField: { ...field, borderColor: color._A5B0B9, backgroundColor: color._WHITE },
  clearCircle: {
    width: share(7),
    height: share(7),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: share(3.5),
    backgroundColor: color._E5F1FB,
  },
  clear: { fontSize: share(4), color: theme.PRIMARY_COLOR },

  list: { flex: 1, paddingHorizontal: share(6) },
  noResult: { flex: 1 },
  picture: { marginTop: share(10), marginBottom: share(6) },
  wideButton: { width: share(88) },
});
