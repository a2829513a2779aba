/*
 * Holds the looks of the picker's field and of its sheet. The entries for a wrong or empty field
 * carry only what differs, and the component lists them after the basic ones so that they win.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, font, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * In the sheet, `maxHeight` sets the limit and `items` gives way: with `flexGrow: 0` the scrolling
 * part is no taller than its rows, so a short list makes a low sheet, while a long one shrinks and
 * scrolls between title and button. `flexShrink` on `title`, `value` and `itemLabel` keeps a long
 * text from pushing out the icon or tick beside it.
 */
export const styles = StyleSheet.create({
  label: {
    marginBottom: share(1.5),
    fontFamily: SourceSansProSemiBold,
    fontSize: font.SECONDARY_TEXT,
    color: theme.SECONDARY_TXT_COLOR,
  },
  wrongLabel: { color: theme.INPUT_ERROR },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: share(11.5),
    paddingHorizontal: share(3),
    borderWidth: 1,
    borderRadius: share(2),
    borderColor: theme.INPUT_BORDER_COLOR,
    backgroundColor: theme.SECONDARY_COLOR,
  },
  wrongField: { borderWidth: 2, borderColor: theme.INPUT_ERROR },
  value: { flexShrink: 1, fontSize: font.INPUT_TEXT, color: theme.INPUT_TEXT_COLOR },
  placeholder: { color: color._6C767F },
  error: { marginTop: share(1.5), fontSize: font.PRIMARY_TEXT, color: theme.INPUT_ERROR },
  sheet: {
    flexShrink: 1,
    maxHeight: shareOfHeight(88),
    paddingHorizontal: share(6),
    paddingTop: share(6),
    paddingBottom: share(8),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontFamily: DomineBold, fontSize: share(5.25), color: theme.SECONDARY_TXT_COLOR },
  border: { marginLeft: 0 },
  items: { flexGrow: 0, marginVertical: share(5) },
  itemsContent: { gap: 24 },
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  itemLabel: { flexShrink: 1, fontSize: font.SECONDARY_TEXT },
});
