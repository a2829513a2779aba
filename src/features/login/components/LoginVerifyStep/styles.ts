/*
 * Lays out the heading, in a row or a column, and the notes around the phone field.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

/**
 * The reversed column puts the language picker above the title, although the title comes first in
 * the markup.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { flexDirection: 'column-reverse' },
  picker: { paddingRight: 0 },
  title: { flexShrink: 1, fontSize: share(7), lineHeight: share(9) },
  border: { marginLeft: 0 },
  subTitle: { marginTop: share(4), fontSize: share(4), lineHeight: share(5.5), color: theme.SECONDARY_TXT_COLOR },
  hint: { color: theme.SUBTITLE_COLOR },
  // Belongs to the field above it.
  note: { fontSize: share(3.5), lineHeight: share(5), color: theme.SUBTITLE_COLOR },
});
