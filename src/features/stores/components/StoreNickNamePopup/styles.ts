/*
 * Lays out the sheet for the store's name. The body is stretched over the whole sheet with
 * absolute positioning, so it takes no room in the layout. The two greyed styles change only
 * colours and have to follow save and saveText in a style array to win over them.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  sheet: {
    padding: share(6),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  // Behind the field, so that a tap into that keeps the keyboard.
  body: { position: 'absolute', inset: 0 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: share(4) },
  title: { flex: 1, fontFamily: DomineBold, fontSize: share(5), color: theme.PRIMARY_COLOR },
  close: { fontSize: share(7), color: color._171717 },
  border: { marginLeft: 0, marginBottom: share(6) },
  save: { borderRadius: share(25), backgroundColor: theme.SECONDARY_BUTTON_COLOR },
  saveText: { fontFamily: SourceSansProSemiBold, color: theme.SECONDARY_COLOR },
  greyed: { backgroundColor: color._E0E4E8 },
  greyedText: { color: color._6C767F },
});
