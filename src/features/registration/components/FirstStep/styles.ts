/*
 * Spaces the step and holds two pairs of alternatives: row or column for the welcome, button or
 * tightButton below the fields.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, share, theme } from '@/theme';

/**
 * The automatic left margin of pickerBox pushes the picker to the right end of the row. In the
 * column, children align to the right, and longTitle stretches itself to keep the full width for
 * its text.
 */
export const styles = StyleSheet.create({
  step: { paddingHorizontal: share(6), paddingTop: share(7), paddingBottom: share(4) },
  // A welcome that leaves no room for the picker goes below it, as a long one does.
  row: { flexDirection: 'row', flexWrap: 'wrap-reverse', alignItems: 'center' },
  column: { flexDirection: 'column-reverse', alignItems: 'flex-end' },
  title: {
    flexShrink: 1,
    fontFamily: DomineRegular,
    fontSize: share(10),
    lineHeight: share(14),
    color: theme.PRIMARY_TEXT_COLOR,
  },
  longTitle: { alignSelf: 'stretch', marginRight: share(6) },
  pickerBox: { marginLeft: 'auto' },
  picker: { paddingRight: 0 },
  border: { marginLeft: 0, marginVertical: share(4) },
  subTitle: { fontSize: share(4.5), lineHeight: share(6.5), letterSpacing: -0.5 },
  fields: { gap: share(3), marginTop: share(5) },
  button: { marginTop: share(10) },
  tightButton: { marginTop: share(5) },
  logInLine: { marginTop: share(5) },
  logIn: { fontSize: share(4), lineHeight: share(5.5) },
});
