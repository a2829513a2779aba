import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProRegular, share, shareOfHeight, theme } from '@/theme';

/** Above and below each of the six weeks. The grid's days have a fixed size, so this gives way on a low window. */
const weekMargin = shareOfHeight(100) < 700 ? 2 : 7;

/** A title and the weeks. */
export const monthHeight = 286 + 6 * 2 * weekMargin;
export const entryHeight = share(14);

export const rowsOfHeight = (length: number) => (_: unknown, index: number) => ({
  length,
  offset: length * index,
  index,
});

export const gridTheme = {
  textDayFontFamily: SourceSansProRegular,
  textDayFontWeight: '400',
  dayTextColor: color._344054,
  todayTextColor: color._0073DA,
  textDisabledColor: color._C4CBD2,
  weekVerticalMargin: weekMargin,
  // The grid's own names of days are too narrow for some languages.
  'stylesheet.calendar.header': {
    dayHeader: {
      flex: 1,
      marginTop: 2,
      marginBottom: 7,
      textAlign: 'center',
      fontFamily: SourceSansProRegular,
      fontSize: 13,
      color: color._6C767F,
    },
  },
} as const;

export const styles = StyleSheet.create({
  fill: { flex: 1 },
  single: { flexShrink: 1, width: '100%', height: Math.max(shareOfHeight(45), monthHeight) },
  withList: { height: shareOfHeight(61) },
  listedMonth: { height: monthHeight },
  monthTitle: { marginVertical: 8, fontFamily: DomineBold, fontSize: share(4.3), color: color._Neutral_Black },
  listButtons: { flexDirection: 'row', gap: share(5) },
  listButton: { flexDirection: 'row', alignItems: 'center', gap: share(1) },
  chevron: { fontSize: share(5) },
  entry: {
    height: entryHeight,
    marginHorizontal: share(6),
    borderBottomWidth: 1,
    borderBottomColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR,
  },
  entryText: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: share(3) },
});
